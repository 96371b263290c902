import { imageUploadService } from '@/services/imageUploadService';
import { publicApiService } from '@/services/publicApi';
import { submit } from '@/stores/core/request';
import { takeTicket } from '@/stores/core/tickets';
import { makeTopic } from '@/stores/core/topic';
import type { PickedImage } from '@/types/device';
import type { TransferConfirmation } from '@/types/orderRequests';
import { showFailure } from '@/utils/toast';
import { changeOrder } from './changeOrder';
import type { UpdateOrders } from './heldOrder';

/** Confirming a manual bank transfer with a photo of its slip. */
export class Transfers {
  bankTransferSlipUploading = false;
  /** The address of the slip that was picked last; null when its upload failed. */
  bankTranferSlip: string | null = null;
  getPaymentConfirmResponseLoading = false;

  constructor(private readonly updateHeld: UpdateOrders) {
    makeTopic(this);
  }

  async uploadPaymentSlip(slip: PickedImage) {
    const ticket = takeTicket(this, 'slip', { newestWins: true });
    this.bankTransferSlipUploading = true;
    const address = await imageUploadService.uploadImage(slip).catch(() => null);
    if (!ticket.isValid()) return null;

    ticket.release();
    this.bankTranferSlip = address;
    this.bankTransferSlipUploading = false;
    return address;
  }

  /** Nothing is posted when the slip cannot be uploaded. */
  submitPaymentConfirmation(
    orderId: string,
    transfer: Omit<TransferConfirmation, 'receipt'>,
    slip: PickedImage,
  ) {
    return submit(
      this,
      'getPaymentConfirmResponse',
      async () => {
        const receipt = await this.uploadPaymentSlip(slip);
        if (!receipt) throw new Error('The slip was not uploaded');
        const confirm = changeOrder<unknown>(
          orderId,
          () => publicApiService.submitPaymentConfirmation(orderId, { ...transfer, receipt }),
          ({ kivo_state }) => kivo_state === 'Payment verification',
        );
        return confirm();
      },
      {
        onSuccess: () => {
          // A list that is open elsewhere must not ask for the payment again.
          this.updateHeld((order) =>
            order._id === orderId ? { ...order, kivo_state: 'Payment verification' } : order,
          );
        },
        onFailure: showFailure,
      },
    );
  }
}
