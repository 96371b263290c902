import { publicApiService } from '@/services/publicApi';
import type { ApiFailure } from '@/types/api';
import type { NotificationPreferences } from '@/types/notification';
import { request, submit } from '../core/request';
import { makeTopic } from '../core/topic';

/** Which categories the user wants to be told about. */
export class Preferences {
  getPrefernceToggleLoading = false;
  getPrefernceToggleResponse: NotificationPreferences | null = null;
  getPrefernceToggleError: ApiFailure | null = null;

  getUpdatePreferenceLoading = false;
  getUpdatePreferenceResponse: NotificationPreferences | null = null;
  getUpdatePreferenceError: ApiFailure | null = null;

  constructor() {
    makeTopic(this);
  }

  getIPreferenceToggleData() {
    return request(this, 'getPrefernceToggle', publicApiService.getPreferenceToggle);
  }

  getUpdatePreferenceData(preferences: NotificationPreferences, onDone?: () => void) {
    return submit(
      this,
      'getUpdatePreference',
      () => publicApiService.getUpdatePreferenceToggle(preferences),
      {
        onSuccess: () => onDone?.(),
      },
    );
  }
}
