export const GUIDE_TITLE = 'Panduan Pengambilan Barang di Store Tavrine';

export const GUIDE = [
  '1. Datang ke store tavrine dan pastikan sesuai store yang kamu pilih',
  '2. Tunjukkan QR code yang ada di My Orders kepada kasir',
  '3. Kasir akan validasi QR kamu dan memberikan pesanan kamu',
  '4. Saat menerima pesanan mu, pastikan untuk memeriksa kembali sebelum meninggalkan Store Tavrine',
];

export const TERMS_TITLE = 'Syarat dan Ketentuan Pickup at Store';

export const TERMS_ID = [
  '1. Barang hanya bisa diambil di store pilihan kamu',
  '2. Jika barang tidak diambil sebulan setelah tanggal barang siap di store maka pesanan akan dianggap tidak berlaku',
];

export const TERMS_VN = [
  '1. Bạn chỉ có thể nhận đơn đặt hàng tại Cửa hàng Tavrine đã chọn.',
  '2. Dịch vụ nhận hàng tại cửa hàng là miễn phí.',
  '3. Bạn sẽ nhận được thông báo qua email khi đơn đặt hàng của bạn đã sẵn sàng để nhận tại Cửa hàng Tavrine. Bạn có thể đến nhận hàng theo giờ hoạt động của từng cửa hàng.',
  '4. Các sản phẩm đã được đặt hàng qua dịch vụ Nhận tại Cửa hàng sẽ không được đổi trả sau khi rời khỏi Cửa hàng Tavrine.',
  '5. Khi có 1 hoặc nhiều sản phẩm không có sẵn, Tavrine sẽ thông báo và hoàn tiền lại cho bạn.',
  '6. Các đơn đặt hàng không được nhận trong vòng 14 ngày sẽ bị hủy và bạn sẽ không được hoàn tiền.',
];
