/** Agreed to at the checkout, and shown again when the order is collected. */
export const PICKUP_TERMS_VN = [
  'Bạn chỉ có thể nhận đơn đặt hàng tại Cửa hàng Tavrine đã chọn.',
  'Dịch vụ nhận hàng tại cửa hàng là miễn phí.',
  'Bạn sẽ nhận được thông báo qua email khi đơn đặt hàng của bạn đã sẵn sàng để nhận tại Cửa hàng Tavrine. Bạn có thể đến nhận hàng theo giờ hoạt động của từng cửa hàng.',
  'Các sản phẩm đã được đặt hàng qua dịch vụ Nhận tại Cửa hàng sẽ không được đổi trả sau khi rời khỏi Cửa hàng Tavrine.',
  'Khi có 1 hoặc nhiều sản phẩm không có sẵn, Tavrine sẽ thông báo và hoàn tiền lại cho bạn.',
  'Các đơn đặt hàng không được nhận trong vòng 14 ngày sẽ bị hủy và bạn sẽ không được hoàn tiền.',
];
