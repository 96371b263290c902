import { type Guide, through } from './guide';

const KEEP_RECEIPT = 'Transaksi selesai. Simpan struk sebagai bukti pembayaran.';

export const VIRTUAL_ACCOUNT_GUIDES = {
  bca_virtual_account: {
    instructions: [
      through('Transfer ATM', [
        'Masukkan kartu ATM BCA kamu.',
        'Masukkan PIN ATM.',
        'Pilih menu **Transaksi Lainnya**.',
        'Pilih **Transfer**.',
        'Pilih **Ke Rek BCA Virtual Account**.',
        'Masukkan nomor Virtual Account, lalu pilih **Benar**.',
        'Masukkan jumlah sesuai total pembayaran, lalu pilih **Benar**.',
        'Periksa nama dan jumlah tagihan. Jika sudah sesuai, pilih **Ya**.',
        'Simpan struk sebagai **bukti pembayaran**.',
      ]),
      through('BCA Mobile', [
        'Buka aplikasi BCA Mobile.',
        'Pilih m-BCA, lalu masukkan kode akses.',
        'Pilih m-Transfer.',
        'Pilih BCA Virtual Account.',
        'Masukkan nomor Virtual Account, lalu pilih Send.',
        'Periksa nama dan jumlah tagihan, lalu pilih OK.',
        'Masukkan PIN m-BCA.',
        'Pembayaran selesai. Simpan notifikasinya sebagai bukti pembayaran.',
      ]),
      through('KlikBCA Pribadi', [
        'Masuk ke KlikBCA Individual dengan User ID dan PIN.',
        'Pilih Transfer Dana.',
        'Pilih Transfer ke BCA Virtual Account.',
        'Masukkan nomor Virtual Account, lalu pilih Lanjutkan.',
        'Periksa nama dan jumlah tagihan.',
        'Masukkan respons KeyBCA Appli 1.',
        'Pilih Kirim.',
        'Pembayaran selesai. Simpan nomor referensi sebagai bukti pembayaran.',
      ]),
    ],
  },
  bni_virtual_account: {
    instructions: [
      {
        title: 'Panduan Pembayaran',
        content: [
          'Masukkan kartu ATM kamu.',
          'Pilih bahasa.',
          'Masukkan PIN ATM.',
          'Pilih Menu Lainnya.',
          'Pilih Transfer.',
          'Pilih jenis rekening yang akan digunakan.',
          'Di ATM BNI, pilih Virtual Account Billing. Di ATM bank lain, pilih Transfer ke Bank Lain.',
          'Di ATM bank lain, masukkan kode bank BNI (009) terlebih dahulu.',
          'Masukkan nomor Virtual Account.',
          'Masukkan jumlah sesuai total pembayaran. Jumlah yang berbeda akan ditolak.',
          'Periksa nama dan jumlah tagihan. Jika sudah sesuai, pilih Ya.',
          KEEP_RECEIPT,
        ],
      },
    ],
  },
  mandiri_virtual_account: {
    instructions: [
      through('Transfer ATM', [
        'Masukkan kartu ATM Mandiri dan PIN kamu.',
        'Pilih Bayar/Beli.',
        'Pilih Lainnya.',
        'Pilih Multi Payment.',
        'Masukkan kode perusahaan 70012, lalu pilih Benar.',
        'Masukkan nomor Virtual Account, lalu pilih Benar.',
        'Pilih nomor tagihan yang akan dibayar.',
        'Periksa nama dan jumlah tagihan.',
        'Jika sudah sesuai, pilih Ya.',
        KEEP_RECEIPT,
      ]),
      through(' M Banking', [
        'Masuk ke aplikasi mobile banking Mandiri.',
        'Pilih Bayar, lalu cari penyedia jasa dengan kode perusahaan 70012.',
        'Masukkan nomor Virtual Account, lalu pilih Lanjutkan.',
        'Periksa nama dan jumlah tagihan.',
        'Pilih Lanjut Bayar, lalu masukkan PIN.',
      ]),
    ],
  },
  bri_virtual_account: {
    instructions: [
      through('Transfer ATM', [
        'Masukkan kartu ATM BRI dan PIN kamu.',
        'Pilih Transaksi Lain, Pembayaran, Lainnya, lalu BRIVA.',
        'Masukkan nomor Virtual Account, lalu pilih Benar.',
        'Periksa nama dan jumlah tagihan. Jika sudah sesuai, pilih Ya.',
        KEEP_RECEIPT,
      ]),
      through('Internet Banking', [
        'Masuk ke Internet Banking BRI.',
        'Pilih Pembayaran, lalu BRIVA.',
        'Masukkan nomor Virtual Account, lalu periksa nama dan jumlah tagihan.',
        'Masukkan kata sandi dan mToken, lalu pilih Kirim.',
      ]),
      through('Mobile Banking', [
        'Masuk ke aplikasi mobile banking BRI.',
        'Pilih BRIVA.',
        'Masukkan nomor Virtual Account.',
        'Periksa nama dan jumlah tagihan, lalu pilih Bayar.',
        'Masukkan PIN, lalu simpan notifikasinya sebagai bukti pembayaran.',
      ]),
    ],
  },
  permata_virtual_account: {
    instructions: [
      {
        title: 'Panduan Pembayaran',
        content: [
          'Masukkan kartu ATM Permata dan PIN kamu.',
          'Pilih Transaksi Lainnya.',
          'Pilih Pembayaran, lalu Pembayaran Lainnya.',
          'Pilih Virtual Account.',
          'Masukkan nomor Virtual Account, lalu pilih Benar.',
          'Periksa nama dan jumlah tagihan, lalu pilih rekening sumber dana.',
          KEEP_RECEIPT,
        ],
      },
      { title: '', content: [] },
    ],
  },
} satisfies Record<string, Guide>;
