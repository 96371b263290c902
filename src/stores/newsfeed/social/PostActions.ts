import { publicApiService } from '@/services/publicApi';
import { isGone, orGone } from '@/stores/core/orFindOut';
import { submit } from '@/stores/core/request';
import { makeTopic } from '@/stores/core/topic';
import type { NewsfeedReport } from '@/types/newsfeed';
import { showErrorToast, showFailure, showSuccessToast } from '@/utils/toast';

export const toastReported = () => showSuccessToast('Konten telah dilaporkan', { autoHide: true });

export class PostActions {
  reportNewsfeedLoading = false;
  deleteNewsfeedLoading = false;

  constructor() {
    makeTopic(this);
  }

  reportNewsfeed(postId: string, report: NewsfeedReport) {
    return submit(this, 'reportNewsfeed', () => publicApiService.reportNewsfeed(postId, report), {
      onSuccess: toastReported,
      onFailure: (failure) =>
        failure.errorCode === 'ALREADY_REPORTED'
          ? showErrorToast('Anda sudah pernah melaporkan content ini')
          : showFailure(failure),
    });
  }

  /** Only asks for the deletion, so the post stays listed until the next load. */
  deleteNewsfeed(postId: string) {
    const remove = orGone(
      () => publicApiService.deleteNewsfeed(postId),
      () => isGone(() => publicApiService.getNewsfeedDetail(postId)),
    );
    return submit(this, 'deleteNewsfeed', remove, { onFailure: showFailure });
  }
}
