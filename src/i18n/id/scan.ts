export const SCAN_ID = {
  // Scan onboarding slides
  SCAN_PRODUCT: 'Scan Product',
  SCAN_PRODUCT_SUB: 'Scan barcode di kemasan produk untuk melihat detail dan review terlengkapnya.',
  SCAN_QR: 'Scan QR Code',
  SCAN_QR_SUB: 'Scan QR Code di Tavrine Store untuk dapatkan rekomendasi & promo cantik.',
  DONE_LONG: 'Mulai scan',
  SKIP_LONG: 'Skip',

  // Scanner screen
  SCAN_TITLE_STEP: 'Scan di sini, yuk!',
  SCAN_BARCODE: 'Scan Barcode',
  SCAN_STEP_1: ' produk untuk review terlengkap atau ',
  SCAN_QRCODE: 'Scan QR Code',
  SCAN_STEP_2: ' di Tavrine Store untuk dapatkan rekomendasi & promo cantik yang tersedia!',
  SCAN_START: 'scanning will start automatically',

  // Scan failure alert
  'SCAN GAGAL': 'Scan Gagal',
  'TRY AGAIN': 'Try again',
  'Maaf, kode QR tidak valid': 'Maaf, kode QR tidak valid',
  'Barcode tidak dikenali': 'Barcode tidak dikenali',
  'Maaf, terjadi kendala pada teknis atau pada koneksi internet kamu.':
    'Maaf, terjadi kendala pada teknis atau pada koneksi internet kamu.',

  // Scanned-product feedback
  'Apakah produk ini sudah sesuai dengan yang kamu scan?':
    'Apakah produk ini sudah sesuai dengan yang kamu scan?',
  'Terima kasih atas feedback-nya': 'Terima kasih atas feedback-nya',
};
