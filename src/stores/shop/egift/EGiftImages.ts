import { imageUploadService } from '@/services/imageUploadService';
import { makeTopic, resetTopic } from '@/stores/core/topic';
import { whileLoading } from '@/stores/core/whileLoading';
import type { RootStore } from '@/stores/RootStore';
import { GENERIC_FAILURE } from '@/utils/failure';
import { showErrorToast } from '@/utils/toast';

const upload = (name: string, filepath: string) =>
  imageUploadService.uploadImage({ filename: `${name}.jpg`, filepath, filetype: 'jpg' }).catch(() => null);

/** The two pictures of an e-gift card, which are stored before its line goes to the bag. */
export class EGiftImages {
  uploadEGiftToS3Loading = false;
  uploadEGiftWAToS3Loading = false;

  constructor(private readonly root: RootStore) {
    makeTopic(this);
  }

  uploadEGiftToS3(filepath: string) {
    return whileLoading(this, 'uploadEGiftToS3Loading', () => upload('EGift', filepath));
  }

  /** The picture for messaging apps. */
  uploadEGiftWAToS3(filepath: string) {
    return whileLoading(this, 'uploadEGiftWAToS3Loading', () => upload('EGift-wa', filepath));
  }

  /** Both addresses, for `egift_info`. Without either the user is told, and the card must not be bought. */
  async uploadCardImages(designPath: string, picturePath: string) {
    const design_url = await this.uploadEGiftToS3(designPath);
    const design_url_wa = design_url && (await this.uploadEGiftWAToS3(picturePath));
    if (design_url && design_url_wa) return { design_url, design_url_wa };
    showErrorToast(GENERIC_FAILURE);
    return null;
  }

  resetEgiftLoading() {
    resetTopic(this);
    this.root.shopStore.bag.updateCartLoading = false;
  }
}
