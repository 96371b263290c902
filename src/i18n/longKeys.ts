// Keys that are their own Indonesian text, too long to spell the same in a screen and a table by hand.

const KEEP_COLLECTING =
  'Yuk, kumpulkan KIVO Points untuk naik ke level berikutnya dan nikmati rewards yang lebih menarik!';

export const TIER_DESCRIPTIONS = {
  KIVO: `Hai, KIVO Star! Perjalanan cantikmu dimulai dari sini.\n\n${KEEP_COLLECTING}`,
  PELLAR: `Hai, Pellar Star! Pesonamu makin bersinar dari hari ke hari.\n\n${KEEP_COLLECTING}`,
  VANTREL: `Hai, Vantrel Star! Soal kecantikan, kamu memang ahlinya.\n\n${KEEP_COLLECTING}`,
  OSSIDY: `Hai, Ossidy Star! Kini semua sorotan tertuju padamu.\n\n${KEEP_COLLECTING}`,
} as const;

export const POINTS_DISCLAIMER =
  'Pihak KIVO, Tavrine, dan Dewlane berhak mengubah Syarat dan Ketentuan KIVO Points sewaktu-waktu tanpa ada pemberitahuan terlebih dahulu kepada pengguna.';
