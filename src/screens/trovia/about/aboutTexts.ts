import { svgIcons } from '@/assets';

/** A sentence whose `bold` phrase stands at the marker "$0". */
export interface Sentence {
  text: string;
  bold?: string;
}

export const STEPS = [
  {
    icon: svgIcons.TROVIA_PICK_BEAUTIES,
    title: 'Pick Your Beauties',
    text: 'Pilih produk favoritmu dan pastikan sesuai dengan jumlah $0 yang kamu miliki.',
    bold: 'Kivo Points',
  },
  {
    icon: svgIcons.TROVIA_SHOPPING_BAG,
    title: 'Add to Bag',
    text: 'Masukkan produk pilihanmu ke dalam $0.',
    bold: 'shopping bag',
  },
  {
    icon: svgIcons.TROVIA_CHECKOUT,
    title: 'Checkout',
    text: 'Bayar dengan $0, lalu pesananmu siap dikirim.',
    bold: 'KIVO Point atau IDR',
  },
];

export const FAQ: (Sentence & { title: string })[] = [
  {
    title: 'Apa itu KIVO Trovia?',
    text: 'KIVO Trovia adalah fitur untuk menukarkan Kivo Points dengan produk dan voucher pilihan.',
  },
  {
    title: 'Kivo Points dapat ditukar dengan apa saja?',
    text: 'Produk pilihan Tavrine, atau voucher belanja dan rewards dari partner Tavrine.',
  },
  {
    title: 'Siapa saja yang dapat menggunakan KIVO Trovia?',
    text: 'Semua pengguna yang memiliki akun Tavrine.',
  },
  {
    title: 'Bagaimana cara menukarkan Kivo Points?',
    text: 'Beli produk atau voucher yang tersedia $0 di halaman KIVO Trovia.',
    bold: 'sesuai jumlah poin yang tertera',
  },
  {
    title: 'Apakah ada batas jumlah rewards per transaksi di kategori Beauty?',
    text: 'Kamu dapat menukarkan beberapa rewards sekaligus, $0.',
    bold: 'tanpa batasan jumlah',
  },
  {
    title: 'Apakah pembelian Trovia dapat digabung dengan pembelian reguler?',
    text: 'Tidak. Produk Trovia dibeli dalam transaksi tersendiri.',
  },
  {
    title: 'Apakah voucher atau e-gift card dapat dipakai untuk pembelian Trovia?',
    text: 'Untuk saat ini voucher dan e-gift card belum dapat digunakan.',
  },
  {
    title: 'Apakah pembelian Trovia dapat dibatalkan atau di-refund?',
    text: 'Saat ini pembelian Trovia tidak dapat dibatalkan maupun di-refund.',
  },
  {
    title: 'Dapatkah voucher yang sudah di-redeem ditukar dengan voucher lain senilai poin yang sama?',
    text: 'Tidak. Voucher yang sudah di-redeem tidak dapat ditukar.',
  },
  {
    title: 'Apakah voucher dapat diberikan kepada orang lain?',
    text: 'Silakan lihat syarat dan ketentuan pada masing-masing voucher.',
  },
  {
    title: 'Apakah voucher yang kedaluwarsa akan diganti?',
    text: 'Tidak. Gunakan vouchermu sebelum masa berlakunya berakhir.',
  },
];

export const TERMS = [
  'Gratis ongkir tidak berlaku untuk produk KIVO Trovia.',
  'Pembelian produk maupun penukaran voucher tidak mendapatkan Kivo Points.',
  'Pembelian di KIVO Trovia tidak dapat digabung dengan promo Tavrine lainnya.',
  'Produk kategori Beauty tidak dapat menggunakan layanan Click & Collect.',
  'Produk dan penukaran voucher KIVO Trovia tidak dapat ditukar, dibatalkan, atau di-refund.',
];
