/*
 * Builds the loyalty programme's questions, terms, rewards and benefit banners from text tables
 * kept per market. FAQ, TERMS and REWARDS are made once when the module loads, and each holds the
 * entries of both markets in one flat list, told apart by source or reward_name. benefitBanners
 * instead builds the banners of a single market on each call.
 */
import { idOf } from '../kit/random';
import { bannerPicture } from '../pictures/addresses';
import type { Market } from './accounts';
import { TIER_NAMES } from './tiers';

/**
 * The answer becomes the description and also the seed of the entry's id, so rewording an answer
 * changes the id, while rewording a question changes only the title. Answers may carry inline
 * markup, since they are put into a paragraph unescaped.
 */
const QUESTIONS: Record<Market, [question: string, answer: string][]> = {
  id: [
    ['Apa itu KIVO Lustrel?', 'Program loyalitas Tavrine dengan <b>empat level</b> keanggotaan.'],
    [
      'Bagaimana cara naik level?',
      'Penuhi jumlah belanja dan jumlah review terverifikasi dari level berikutnya.',
    ],
    ['Kapan level saya dievaluasi?', 'Setiap 12 bulan sejak kamu mencapai level tersebut.'],
    ['Berapa lama poin berlaku?', 'Poin berlaku <b>satu tahun</b> sejak diterima.'],
  ],
  vn: [
    ['KIVO Lustrel là gì?', 'Chương trình khách hàng thân thiết của Tavrine với <b>bốn hạng</b> thành viên.'],
    ['Làm sao để lên hạng?', 'Đạt mức chi tiêu và số đánh giá đã xác minh của hạng kế tiếp.'],
    ['Khi nào hạng được xét lại?', 'Mỗi 12 tháng kể từ ngày bạn đạt hạng.'],
    ['Điểm có thời hạn bao lâu?', 'Điểm có giá trị <b>một năm</b> kể từ ngày nhận.'],
  ],
};

/**
 * These clauses are used twice: as the entries of TERMS, and as the bullet list behind each
 * benefit banner. An edit here shows in both places.
 */
const CLAUSES: Record<Market, string[]> = {
  id: [
    'Keanggotaan bersifat pribadi dan tidak dapat dipindahtangankan.',
    'Hanya pesanan yang telah diterima yang dihitung untuk level dan poin.',
    'Poin dan voucher tidak dapat diuangkan.',
  ],
  vn: [
    'Tư cách thành viên là của cá nhân và không thể chuyển nhượng.',
    'Chỉ đơn hàng đã nhận mới được tính vào hạng và điểm.',
    'Điểm và voucher không thể quy đổi thành tiền mặt.',
  ],
};

/**
 * The order matters in both markets, because FROM_RANK is matched to these rows by index. "Akses
 * Awal Sale" has index 6 and rank 2, so slice(2) leaves out the first two tier names. A row added
 * without a rank would read undefined, and slice(undefined) returns the full list, giving that
 * benefit to each tier.
 */
const BENEFITS: Record<Market, [name: string, description: string][]> = {
  id: [
    ['Voucher Ulang Tahun', 'Diskon 10% sepanjang bulan ulang tahunmu'],
    ['Sampel Gratis', 'Satu sampel pilihan di setiap pesanan'],
    ['Konsultasi Kulit', 'Cek kulit gratis di semua toko Tavrine'],
    ['Poin Ganda', 'Poin dua kali lipat setiap tanggal gajian'],
    ['Bungkus Kado', 'Bungkus kado gratis untuk setiap pesanan'],
    ['Gratis Ongkir', 'Dua voucher gratis ongkir setiap bulan'],
    ['Akses Awal Sale', 'Belanja sehari lebih awal di setiap sale besar'],
    ['Hadiah Eksklusif', 'Satu kotak produk pilihan setiap tahun'],
  ],
  vn: [
    ['Voucher sinh nhật', 'Giảm 10% trong tháng sinh nhật của bạn'],
    ['Mẫu thử miễn phí', 'Một mẫu thử chọn lọc cho mỗi đơn hàng'],
    ['Tư vấn da', 'Soi da miễn phí tại mọi cửa hàng Tavrine'],
    ['Nhân đôi điểm', 'Gấp đôi điểm thưởng vào ngày lương về'],
    ['Gói quà', 'Gói quà miễn phí cho mọi đơn hàng'],
    ['Miễn phí vận chuyển', 'Hai voucher miễn phí vận chuyển mỗi tháng'],
    ['Mua sớm mùa sale', 'Mua sắm sớm một ngày trong mỗi đợt sale lớn'],
    ['Quà tặng độc quyền', 'Một hộp sản phẩm chọn lọc mỗi năm'],
  ],
};

/**
 * The constant tuple keeps the literal types, so its items can index the tables, and it fixes the
 * order: Indonesian entries come first, then Vietnamese ones.
 */
const MARKETS = ['id', 'vn'] as const;

/**
 * The id comes from the text alone, without the market, so two entries with the same text would
 * share an id. Position counts from 0 within one market and one list, and is not unique across
 * them.
 */
const entry = (market: Market, text: string, position: number) => ({
  _id: idOf(`programme ${text}`),
  source: market === 'vn' ? 'tavrine_vn' : 'tavrine',
  is_deleted: false,
  position,
  description: `<p>${text}</p>`,
});

export const FAQ = MARKETS.flatMap((market) =>
  QUESTIONS[market].map(([question, answer], index) => ({
    ...entry(market, answer, index),
    title: `<p>${question}</p>`,
  })),
);

export const TERMS = MARKETS.flatMap((market) =>
  CLAUSES[market].map((clause, index) => entry(market, clause, index)),
);

/**
 * The market is part of the id because both markets use the same tier names, and without it their
 * rewards would have equal ids.
 */
export const REWARDS = MARKETS.flatMap((market) =>
  TIER_NAMES.map((name) => ({
    _id: idOf(`reward ${market} ${name}`),
    name,
    reward_name: market === 'vn' ? 'new_user_level_vn' : 'new_user_level',
  })),
);

// The lowest tier that has each benefit.
const FROM_RANK = [0, 0, 1, 1, 1, 1, 2, 3];

/** Each tier keeps the benefits of those below it. */
export const benefitBanners = (market: Market) =>
  BENEFITS[market].map(([name, header_title], index) => ({
    _id: idOf(`benefit ${name}`),
    location: 'kivo-lustrel-benefit-voucher',
    name,
    header_title,
    image: bannerPicture({ title: name, subtitle: 'KIVO Lustrel', width: 1074, height: 204 }),
    more_info_description: `<ul>${CLAUSES[market].map((clause) => `<li>${clause}</li>`).join('')}</ul>`,
    eligibility: { list: TIER_NAMES.slice(FROM_RANK[index]) },
  }));
