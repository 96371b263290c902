import { observer } from 'mobx-react-lite';
import { BeautyProfileProgressBar, LoadingOverlay, SimpleTabBar } from '@/components';
import type { UserProfile } from '@/types/profile';
import type { ProfileEditParams } from '@/types/routes/profile';
import { BeautyProfileSummary } from '../beauty/BeautyProfileSummary';
import { isCompletion } from '../completion';
import { ProfileForm } from './ProfileForm';
import { useProfileForm } from './useProfileForm';

const TABS = [
  { key: 'profile', title: 'TAB_PROFILE' },
  { key: 'beauty_profile', title: 'TAB_BEAUTY_PROFILE' },
];

/** Holds the form's values, so that they outlast a look at the other tab. */
export const ProfileTabs = observer(
  ({ profile, params }: { profile: UserProfile; params: ProfileEditParams }) => {
    const form = useProfileForm(profile, params);
    const fields = <ProfileForm {...{ form, params }} />;

    return (
      <>
        {isCompletion(params.source) ? (
          <>
            <BeautyProfileProgressBar totalStep={3} currentStep={1} />
            {fields}
          </>
        ) : (
          <SimpleTabBar
            tabs={TABS}
            initialRoute={params.tab === 'Beauty Profile' ? 'beauty_profile' : 'profile'}
            renderScene={(tab) => (tab === 'profile' ? fields : <BeautyProfileSummary />)}
          />
        )}
        <LoadingOverlay full show={form.isBusy} />
      </>
    );
  },
);
