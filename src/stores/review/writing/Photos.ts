import { imageUploadService } from '@/services/imageUploadService';
import { revokeTickets, takeTicket } from '@/stores/core/tickets';
import { makeTopic, RESET, resetTopic } from '@/stores/core/topic';
import type { PickedImage } from '@/types/device';
import type { ReviewImage } from '@/types/review';
import { GENERIC_FAILURE } from '@/utils/failure';
import { showErrorToast } from '@/utils/toast';

/** The preview step keeps its progress on show this long after the last upload. */
const SETTLE_MS = 1000;

/** The photos of the review being written. */
export class Photos {
  /** Picked and perhaps cropped, whether uploaded or not. */
  reviewSelectedPhotoBeforeEdit: PickedImage[] = [];
  s3UploadPhotoLoading = false;
  /** The attempt has ended, so the preview step returns to the writing step. */
  s3UploadPhotoSuccess = false;

  /** The public addresses, by `filepath`. */
  private uploads: Record<string, string | null | undefined> = {};

  constructor() {
    makeTopic(this);
  }

  /** What the form shows and publishes: the photos that are both selected and uploaded. */
  get attached() {
    return this.reviewSelectedPhotoBeforeEdit.flatMap((photo) => {
      const address = this.uploads[photo.filepath];
      return address ? { ...photo, address } : [];
    });
  }

  get reviewPhotoFinal(): ReviewImage[] {
    return this.attached.map(({ address }) => ({ name: address, description: '' }));
  }

  setSelectedReviewPhoto(photos: PickedImage[]) {
    this.reviewSelectedPhotoBeforeEdit = photos;
  }

  /** An upload from an earlier visit to the preview step must not end this one, which may show other photos. */
  resetReviewPhotoState() {
    revokeTickets(this, 'upload');
    this.s3UploadPhotoLoading = false;
    this.s3UploadPhotoSuccess = false;
  }

  [RESET]() {
    resetTopic(this);
  }

  /** A photo that could not be uploaded is left out of the review, and the user is told. */
  async getSelectedPhotoS3Uri(photos: PickedImage[]) {
    const ticket = takeTicket(this, 'upload', { newestWins: true });
    this.s3UploadPhotoLoading = true;

    const addresses = await Promise.all(
      photos.map(
        (photo) => this.uploads[photo.filepath] ?? imageUploadService.uploadImage(photo).catch(() => null),
      ),
    );
    if (!ticket.isValid()) return;
    this.uploads = Object.fromEntries(photos.map(({ filepath }, index) => [filepath, addresses[index]]));
    if (!addresses.every(Boolean)) {
      this.reviewSelectedPhotoBeforeEdit = photos.filter((_, index) => addresses[index]);
      showErrorToast(GENERIC_FAILURE);
    }

    await new Promise((resolve) => setTimeout(resolve, SETTLE_MS));
    if (!ticket.isValid()) return;
    ticket.release();
    this.s3UploadPhotoLoading = false;
    this.s3UploadPhotoSuccess = true;
  }
}
