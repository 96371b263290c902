/*
 * Composes the text of a seeded review from ready-made phrases in the market's language.
 * `reviewText` finds the phrase group for the product's department and joins an opening, a middle
 * part and a closing line, with the dice choosing among the candidates. A pleased review draws on
 * praise, an aside and a glad ending; any other draws on complaints and a sorry ending.
 */
import type { Dice } from '../../kit/random';
import type { Market } from '../accounts';

/**
 * 'care' has no entry in `SUBJECTS`, because it is the group used when a department is not listed
 * there.
 */
type Subject = 'care' | 'colour' | 'hair' | 'scent' | 'tool';

interface Phrases {
  /**
   * Used for pleased and disappointed reviews alike, so an opening must not give a verdict.
   */
  openings: string[];
  /**
   * Split by subject because praise speaks of texture, colour or scent. Each list needs at least
   * two phrases, since up to two are asked for at once.
   */
  praise: Record<Subject, string[]>;
  /**
   * Follow praise only, so they should be favourable, and they must suit a product of whatever
   * kind.
   */
  asides: string[];
  /**
   * Not split by subject, so each must make sense for a brush as well as a serum. Two are drawn
   * for one review, so they also have to read well side by side.
   */
  complaints: string[];
  glad: string[];
  sorry: string[];
}

/**
 * Keyed by department name and shared by both markets, so the names must be the same in each.
 * `Partial` makes a lookup possibly undefined, which is what the fallback in `reviewText` relies
 * on.
 */
const SUBJECTS: Partial<Record<string, Subject>> = {
  Makeup: 'colour',
  'Hair Care': 'hair',
  Fragrance: 'scent',
  'Beauty Tools': 'tool',
};

/**
 * Phrases are joined with a single space and nothing else, so each must be complete, with its own
 * punctuation.
 */
const PHRASES: Record<Market, Phrases> = {
  id: {
    openings: [
      'Awalnya beli karena racun teman kantor, lalu kupakai hampir setiap hari.',
      'Sudah lama penasaran sama produk ini dan akhirnya checkout pas lagi promo.',
      'Ini pertama kalinya aku coba produk dari brand ini, jadi ekspektasiku biasa saja.',
      'Aku sengaja pakai cukup lama dulu sebelum menulis review supaya lebih jujur.',
      'Coba testernya di toko, kepikiran terus, besoknya langsung pesan online.',
    ],
    praise: {
      care: [
        'Teksturnya ringan, cepat meresap, dan sama sekali nggak lengket walau cuaca lagi gerah.',
        'Kulitku jadi lebih lembap dan kenyal, bagian yang biasanya kering pun nggak mengelupas lagi.',
        'Nggak ada rasa perih atau ketarik, dan kulit kelihatan lebih cerah setelah rutin dipakai.',
      ],
      colour: [
        'Warnanya langsung keluar sekali pulas dan cocok banget di kulit sawo matang.',
        'Dipakai dari pagi sampai pulang kerja masih rapi, cuma perlu touch up sedikit.',
        'Gampang dibaurkan, hasilnya natural, dan terasa ringan seharian.',
      ],
      hair: [
        'Rambut jadi lebih halus, gampang disisir, dan nggak cepat lepek walau pakai helm.',
        'Ujung rambutku yang kering terasa lebih lembut dan wanginya tahan sampai sore.',
      ],
      scent: [
        'Wanginya segar di awal lalu berubah jadi manis lembut, nggak bikin pusing.',
        'Dua kali semprot masih tercium sampai sore, sampai ditanya teman pakai apa.',
      ],
      tool: [
        'Bahannya terasa kokoh, nyaman digenggam, dan gampang dibersihkan.',
        'Dandan pagi jadi lebih cepat dan hasilnya lebih rapi dibanding pakai tangan.',
      ],
    },
    asides: [
      'Kemasannya cantik dan aman dibawa bepergian.',
      'Dengan harga segini menurutku sepadan.',
      'Pengirimannya cepat dan dibungkus rapi.',
    ],
    complaints: [
      'Sayangnya di aku hasilnya biasa saja, nggak ada perubahan yang benar-benar terasa.',
      'Kemasannya agak ringkih dan menurutku harganya kemahalan untuk ukuran segini.',
      'Hasilnya kurang tahan lama, siang hari sudah harus diulang lagi.',
    ],
    glad: ['Pasti beli lagi!', 'Recommended, wajib coba.', 'Sudah masuk daftar favoritku tahun ini.'],
    sorry: ['Mungkin lebih cocok untuk orang lain.', 'Sepertinya belum akan beli lagi.'],
  },
  vn: {
    openings: [
      'Mình mua vì được chị đồng nghiệp giới thiệu, rồi dùng gần như mỗi ngày.',
      'Để trong giỏ hàng lâu lắm rồi, đợt khuyến mãi vừa qua mới chốt đơn.',
      'Đây là lần đầu mình thử sản phẩm của hãng nên cũng không kỳ vọng nhiều.',
      'Mình dùng một thời gian rồi mới quay lại đánh giá cho khách quan.',
      'Thử mẫu ở cửa hàng xong cứ nhớ mãi, hôm sau đặt online luôn.',
    ],
    praise: {
      care: [
        'Kết cấu mỏng nhẹ, thấm nhanh và không hề bết dính dù trời nóng ẩm.',
        'Da ẩm mịn hơn hẳn, những vùng hay khô cũng không còn bong tróc nữa.',
        'Không châm chích hay căng rát, dùng đều thì da sáng và đều màu hơn.',
      ],
      colour: [
        'Lên màu chuẩn ngay từ lớp đầu tiên và rất tôn da châu Á.',
        'Dùng từ sáng đến lúc tan làm vẫn đẹp, chỉ cần dặm lại một chút.',
        'Dễ tán, hiệu ứng tự nhiên và nhẹ mặt suốt cả ngày.',
      ],
      hair: [
        'Tóc mềm, dễ chải và lâu bết dù ngày nào cũng đội mũ bảo hiểm.',
        'Phần đuôi tóc khô xơ mượt hơn hẳn, mùi thơm giữ được đến chiều.',
      ],
      scent: [
        'Hương đầu tươi mát rồi dịu dần sang ngọt nhẹ, không gây nhức đầu.',
        'Xịt hai lần mà đến chiều vẫn thơm, bạn bè cứ hỏi mình dùng gì.',
      ],
      tool: [
        'Chất liệu chắc chắn, cầm vừa tay và rất dễ vệ sinh.',
        'Buổi sáng trang điểm nhanh hơn hẳn mà lại đều và đẹp hơn.',
      ],
    },
    asides: [
      'Bao bì xinh, mang đi du lịch rất tiện.',
      'Với mức giá này thì mình thấy đáng tiền.',
      'Giao hàng nhanh, đóng gói cẩn thận.',
    ],
    complaints: [
      'Tiếc là với mình hiệu quả chỉ ở mức bình thường, chưa thấy khác biệt rõ.',
      'Bao bì hơi ọp ẹp và giá khá cao so với dung tích nhận được.',
      'Độ bền chưa tốt lắm, đến trưa là mình phải dùng lại rồi.',
    ],
    glad: ['Chắc chắn sẽ mua lại!', 'Rất đáng để thử nha mọi người.', 'Món yêu thích của mình năm nay.'],
    sorry: ['Có lẽ sẽ hợp với người khác hơn.', 'Chắc mình chưa mua lại đâu.'],
  },
};

export function reviewText(roll: Dice, market: Market, department: string, isPleased: boolean) {
  const { openings, praise, asides, complaints, glad, sorry } = PHRASES[market];
  // The middle part is rolled before the opening, although the opening is printed first. Changing
  // the order of the draws would change the seeded texts, and also the fields that `reviewsOf`
  // rolls from the same dice afterwards. A pleased review has four or five phrases, depending on
  // whether one or two of praise are drawn; a disappointed one has four.
  const verdict = isPleased
    ? [
        ...roll.some(praise[SUBJECTS[department] ?? 'care'], roll.between(1, 2)),
        roll.pick(asides),
        roll.pick(glad),
      ]
    : [...roll.some(complaints, 2), roll.pick(sorry)];
  return [roll.pick(openings), ...verdict].join(' ');
}
