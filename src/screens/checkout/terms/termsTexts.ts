export const PICKUP_TERMS_ID = [
  'Pesanan hanya dapat diambil di Tavrine Store yang telah kamu pilih.',
  'Layanan In-Store Pickup tidak dikenakan biaya.',
  'Pesanan dapat diambil dalam kurun waktu minimal 4 jam setelah pembayaran dikonfirmasi.',
  'Pesanan yang masuk setelah jam 19.00 akan diproses di hari berikutnya, dan dapat diambil sesuai dengan jam operasional Store.',
  'Kamu akan mendapatkan notifikasi via email jika pesananmu sudah siap diambil di Tavrine Store.',
  'Produk yang telah dipesan via In-Store Pickup Click tidak dapat dikembalikan/ditukar (varian, shade, size) di seluruh Tavrine Store Indonesia.',
  'Apabila terdapat produk yang tidak tersedia, maka Tavrine akan memproses Partial Refund/Full Refund dengan pemberitahuan sebelumnya.',
  'layanan In-Store Pickup tidak berlaku untuk promosi Gift With Purchase dan Special Price Product.',
  'Pesanan yang tidak diambil dalam kurun waktu 14 hari akan dianggap batal & tidak dapat dilakukan refund.',
];

export const TROVIA_TERMS = [
  'Bebas Ongkir tidak berlaku untuk pembelian produk Kivo Trovia. ',
  'Tidak ada reward Kivo Point setiap transaksi melalui Kivo Trovia Pass. ',
  'Pembelian di Kivo Trovia Pass tidak dapat digabung dengan promo lainnya.',
  'Tidak berlaku untuk pembelian dengan In-Store Pickup',
];
