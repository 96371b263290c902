export const SCAN_VN = {
  // Scan onboarding slides
  SCAN_PRODUCT: 'Quét Sản Phẩm',
  SCAN_PRODUCT_SUB: 'Quét mã vạch trên bao bì để xem thông tin và đánh giá của sản phẩm.',
  SCAN_QR: 'Quét Mã QR',
  SCAN_QR_SUB: 'Quét mã QR tại cửa hàng Tavrine để nhận gợi ý và ưu đãi hấp dẫn.',
  DONE_LONG: 'Bắt đầu quét',
  SKIP_LONG: 'Bỏ qua',

  // Scanner screen
  SCAN_TITLE_STEP: 'Quét mã tại đây nhé!',
  SCAN_BARCODE: 'Quét mã vạch',
  SCAN_STEP_1: ' để xem thêm thông tin của sản phẩm và những đánh giá của người dùng Tavrine. ',
  SCAN_QRCODE: 'Quét mã QR',
  SCAN_STEP_2: ' tại cửa hàng Tavrine để chơi trò chơi và nhận ưu đãi thật hấp dẫn nhé!',
  SCAN_START: 'việc quét mã sẽ diễn ra tự động.',

  // Scan failure alert
  'SCAN GAGAL': 'Quét không thành công',
  'TRY AGAIN': 'thử lại',
  'Maaf, kode QR tidak valid': 'Rất tiếc, mã QR không hợp lệ',
  'Barcode tidak dikenali': 'Mã vạch không hợp lệ',
  'Maaf, terjadi kendala pada teknis atau pada koneksi internet kamu.':
    'Rất tiếc, đã xảy ra sự cố với kết nối Internet của bạn.',

  // Scanned-product feedback
  'Apakah produk ini sudah sesuai dengan yang kamu scan?':
    'Sản phẩm này có khớp với những gì bạn đã quét không?',
  'Terima kasih atas feedback-nya': 'Cảm ơn bạn đã phản hồi',
};
