export const OTHER_REASON = 'Lý do khác';

export const MAX_REASON_LENGTH = 250;

// Sent as they stand. The escapes are combining accents, which must not be normalised.
export const CANCEL_REASONS = [
  'Muô\u0301n nhạ\u0302p/thay đô\u0309i mã voucher',
  'Muô\u0301n thay đô\u0309i sa\u0309n phâ\u0309m trong đo\u031bn hàng',
  'Muô\u0301n thay đô\u0309i đi\u0323a chi\u0309 giao hàng',
  'Muô\u0301n thay đô\u0309i phu\u031bo\u031bng thư\u0301c thanh toán',
  'Bi\u0323 trùng đo\u031bn hàng',
  'Đô\u0309i ý, không muô\u0301n mua nư\u0303a',
  OTHER_REASON,
];
