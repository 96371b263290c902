import { type ByMethod, ofMethod, PAYMENT_TYPES } from '@/config/paymentTypes';
import { isVirtualAccount } from '../../orderState';
import { type Guide, untitled } from './guide';
import { VIRTUAL_ACCOUNT_GUIDES } from './virtualAccounts';

const BACK_TO_SHOP = 'Setelah pembayaran berhasil, kembali ke aplikasi ini untuk melihat status pesanan.';

/** The steps of each payment method, by its code. */
export const PAYMENT_INSTRUCTIONS: ByMethod<Guide> = {
  ...VIRTUAL_ACCOUNT_GUIDES,
  gopay: untitled(
    'Setelah menekan Place Order, aplikasi Gojek akan terbuka.',
    'Periksa detail pembayaran dan pastikan saldo GoPay kamu cukup.',
    'Tekan Bayar, lalu masukkan PIN GoPay.',
    BACK_TO_SHOP,
  ),
  midtrans_kredivo: untitled(
    'Setelah menekan **Place Order**, kamu akan dialihkan ke halaman **Kredivo**.',
    'Pilih jangka waktu pembayaran: **30 hari** atau **cicilan**.',
    'Masuk dengan nomor HP dan PIN akun Kredivo kamu.',
    'Masukkan kode OTP yang dikirim melalui SMS untuk menyelesaikan pembayaran.',
  ),
  kartu_debit_gpn: untitled(
    'Setelah menekan Place Order, halaman B-Secure akan terbuka.',
    'Masukkan data kartu debit berlogo GPN kamu.',
    'Masukkan kode OTP yang dikirim ke nomor HP yang terdaftar di bank.',
    BACK_TO_SHOP,
  ),
  cimb_clicks: untitled(
    'Setelah menekan Place Order, halaman Octo Clicks akan terbuka.',
    'Masuk dengan User ID kamu, periksa tagihan, lalu konfirmasi dengan kode OTP.',
    BACK_TO_SHOP,
  ),
  vospay: untitled(
    'Vospay adalah layanan kredit digital untuk berbelanja online dengan cicilan hingga 12 bulan.\nLayanan ini hanya tersedia bagi pelanggan Mitra Multifinance Vospay yang sudah mengaktifkan akunnya.',
  ),
  indomaret: untitled(
    'Setelah menekan **Place Order**, kamu akan mendapatkan **kode pembayaran** yang unik.',
    'Kunjungi gerai Indomaret terdekat sebelum batas waktu pembayaran.',
    'Tunjukkan kode pembayaran kepada kasir, lalu bayar sesuai total tagihan.',
    'Simpan struk sebagai bukti. Pembayaran akan terkonfirmasi otomatis.',
  ),
  dana: untitled(
    'Setelah menekan Place Order, aplikasi atau halaman DANA akan terbuka.',
    'Masuk dengan nomor HP dan PIN DANA kamu.',
    'Periksa detail pembayaran, lalu tekan Bayar.',
    BACK_TO_SHOP,
  ),
  motion_pay: untitled(
    'Setelah menekan Place Order, aplikasi MotionPay akan terbuka.',
    'Hubungkan akun MotionPay kamu dengan nomor HP yang terdaftar dan kode OTP.',
    'Periksa detail pembayaran, lalu masukkan PIN MotionPay.',
    BACK_TO_SHOP,
  ),
  atome: untitled(
    'Masukkan nomor HP yang terdaftar di akun **Atome**, lalu tekan **Place Order**.',
    'Kamu akan dialihkan ke aplikasi atau halaman Atome.',
    'Masuk ke akun Atome dan lakukan verifikasi dengan kode OTP.',
    'Pilih rencana cicilan yang kamu inginkan.',
    'Periksa detail tagihan, lalu konfirmasi pembayaran.',
    BACK_TO_SHOP,
  ),
  shopeepay: untitled(
    'Setelah menekan Place Order, aplikasi Shopee akan terbuka.',
    'Periksa detail pembayaran dan pastikan saldo ShopeePay kamu cukup.',
    'Tekan Bayar Sekarang, lalu masukkan PIN ShopeePay.',
    BACK_TO_SHOP,
  ),
  ovo: untitled(
    'Pastikan kamu sudah masuk ke aplikasi OVO dan saldomu cukup.',
    'Pembayaran akan kedaluwarsa 55 detik setelah kamu menekan Place Order.',
    'Buka notifikasi pembayaran di aplikasi OVO.',
    'Pilih OVO Cash atau OVO Points, lalu tekan Bayar.',
  ),
  linkaja: untitled(
    'Setelah menekan Place Order, aplikasi atau halaman LinkAja akan terbuka.',
    'Masuk dengan nomor HP dan PIN LinkAja kamu.',
    'Masukkan kode verifikasi yang dikirim melalui SMS.',
    'Periksa detail pembayaran, lalu tekan Konfirmasi.',
    BACK_TO_SHOP,
  ),
  momo: untitled(
    'Sau khi nhấn Đặt hàng, ứng dụng MoMo sẽ được mở.',
    'Đăng nhập vào Ví MoMo của bạn.',
    'Kiểm tra thông tin đơn hàng và chọn nguồn tiền.',
    'Nhấn Xác nhận và nhập mật khẩu để thanh toán.',
    'Quay lại ứng dụng này để xem trạng thái đơn hàng.',
  ),
  vnpay: untitled(
    'Sau khi nhấn Đặt hàng, cổng thanh toán VNPAY sẽ được mở.',
    'Chọn ứng dụng ngân hàng hoặc Ví VNPAY và đăng nhập.',
    'Kiểm tra thông tin đơn hàng và xác nhận bằng mã OTP.',
    'Quay lại ứng dụng này để xem trạng thái đơn hàng.',
  ),
  bank_transfer: null,
  credit_debit_card: null,
  gift_card: null,
  cash_on_delivery: null,
  cash: null,
  kredivo: null,
};

/** Whether `HowToPay` has anything to say. A card, for one, is paid on the spot. */
export const hasPaymentGuide = (code: string) =>
  code === PAYMENT_TYPES.BANK_TRANSFER ||
  isVirtualAccount(code) ||
  ofMethod(PAYMENT_INSTRUCTIONS, code) !== null;

export const VIETNAM_GUIDE_TITLE = 'Hướng dẫn Thanh toán trên thiết bị di động:';
