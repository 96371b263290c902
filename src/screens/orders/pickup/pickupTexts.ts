import { PICKUP_TERMS_VN } from '@/components/order/pickup/pickupTerms';

export const GUIDE_TITLE = 'Panduan Pengambilan Barang di Store Tavrine';

export const GUIDE = [
  '1. Datang ke store tavrine dan pastikan sesuai store yang kamu pilih',
  '2. Tunjukkan QR code yang ada di My Orders kepada kasir',
  '3. Kasir akan validasi QR kamu dan memberikan pesanan kamu',
  '4. Saat menerima pesanan mu, pastikan untuk memeriksa kembali sebelum meninggalkan Store Tavrine',
] as const;

export const TERMS_TITLE = 'Syarat dan Ketentuan Pickup at Store';

export const TERMS_ID = [
  '1. Barang hanya bisa diambil di store pilihan kamu',
  '2. Jika barang tidak diambil sebulan setelah tanggal barang siap di store maka pesanan akan dianggap tidak berlaku',
] as const;

export const TERMS_VN = PICKUP_TERMS_VN.map((term, place) => `${place + 1}. ${term}`);
