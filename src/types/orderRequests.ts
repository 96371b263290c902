import type { Order } from './order';

/** The statuses whose orders are counted for badges. */
export type OrderCountKey = 'MENUNGGU_PEMBAYARAN' | 'DIPROSES' | 'DIKIRIM' | 'READY_TO_PICKUP' | 'REFUND';

/** A range of order dates; both ends are inclusive ISO texts. */
export interface OrderDateFilter {
  name: string;
  key: string;
  start: string;
  end: string;
}

/** One step of a shipment; the back end lists the current one first. */
export interface CourierTracking {
  /** One of the fixed states for an instant courier, a free text for the others. */
  status?: string;
  date?: string;
  original_date?: string;
  trackingURL?: string | null;
  /** The driver of an instant courier. */
  courier?: { name?: string };
  timeline?: { create?: string; pickup?: string; dropoff?: string; completed?: string };
  driver_name?: string;
}

export type ReceiptResult = Pick<Order, 'kivo_state' | 'earned_point'>;

export interface RefundBank {
  BANK_NAME: string;
  SWIFT_CODE: string;
}

export interface BankVerification {
  bankCode: string;
  accountNumber: string;
  accountName: string;
}

export interface RefundRequest {
  bankCode: string;
  accountNumber: string;
  beneficiaryName: string;
  bankName: string;
}

export interface TransferConfirmation {
  /** The shop's receiving account. */
  bank_id?: string;
  bank_name: string;
  account_number: string;
  /** The holder of the sending account. */
  name: string;
  /** The address of the uploaded slip. */
  receipt: string;
}

export interface OrderCancellation {
  cancellation_reason: string;
  reference_code?: string;
}
