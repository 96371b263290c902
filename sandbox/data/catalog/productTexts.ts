/*
 * Supplies the description, usage and ingredients of a product as HTML in the market's language.
 * productTexts picks the language by market, then branches on the classification: e-gift cards get
 * their own pitch and a list of terms, everything else a shared template filled with name and
 * brand. Nothing is random, so the same seed and market give the same texts.
 */
import type { Market } from '../accounts';
import type { ProductSeed } from './productSeed';

const TEXTS = {
  id: {
    // Both arguments are placed in the markup as they come, so the caller has to escape them.
    description: (name: string, brand: string) =>
      `<p><strong>${name}</strong> dari ${brand} dirancang untuk pemakaian sehari-hari di iklim tropis. ` +
      'Ringan, nyaman sepanjang hari, dan mudah dipadukan dengan rutinitas kecantikanmu. ' +
      'Cocok untuk menemani aktivitasmu dari pagi hingga malam.</p>' +
      '<ul><li>Teruji secara dermatologis</li><li>Tanpa paraben</li><li>Tidak diuji pada hewan</li></ul>',
    howToUse:
      '<p>Gunakan secukupnya secara merata, pagi dan malam atau sesuai kebutuhan. ' +
      'Simpan di tempat sejuk dan hentikan pemakaian bila terjadi iritasi.</p>',
    egift: '<p>Kirim hadiah lewat e-mail dan biarkan dia memilih sendiri. Berlaku 12 bulan di Tavrine.</p>',
    egiftTerms: [
      'Berlaku 12 bulan sejak tanggal pengiriman.',
      'Dapat dipakai untuk belanja di aplikasi KIVO dan situs Tavrine.',
      'Tidak dapat diuangkan, dikembalikan, atau dipakai membeli E-Gift Card lain.',
    ],
  },
  vn: {
    description: (name: string, brand: string) =>
      `<p><strong>${name}</strong> của ${brand} được tạo ra để dùng hằng ngày trong khí hậu nhiệt đới. ` +
      'Mỏng nhẹ, dễ chịu suốt cả ngày và dễ kết hợp với chu trình làm đẹp của bạn. ' +
      'Đồng hành cùng bạn trong mọi hoạt động từ sáng đến tối.</p>' +
      '<ul><li>Đã kiểm nghiệm da liễu</li><li>Không chứa paraben</li><li>Không thử nghiệm trên động vật</li></ul>',
    howToUse:
      '<p>Dùng một lượng vừa đủ vào buổi sáng và tối hoặc khi cần. ' +
      'Bảo quản nơi thoáng mát và ngưng sử dụng nếu bị kích ứng.</p>',
    egift:
      '<p>Gửi quà qua e-mail để người nhận tự chọn món mình thích. Có hiệu lực 12 tháng tại Tavrine.</p>',
    egiftTerms: [
      'Có hiệu lực 12 tháng kể từ ngày gửi.',
      'Dùng để mua sắm trên ứng dụng KIVO và trang web Tavrine.',
      'Không quy đổi thành tiền mặt, không hoàn trả và không dùng để mua Thẻ e-Gift khác.',
    ],
  },
};

/**
 * One list for both markets and all products that show ingredients.
 */
const INGREDIENTS =
  '<p>Aqua, Glycerin, Butylene Glycol, Niacinamide, Squalane, Panthenol, Sodium Hyaluronate, ' +
  'Centella Asiatica Extract, Allantoin, Tocopherol, Xanthan Gum, Citric Acid, Phenoxyethanol.</p>';

/**
 * An e-gift card shows its terms under how_to_use, because the result has the same three keys for
 * each product. Empty ingredients mean there is nothing to list, as for cards and beauty tools.
 */
export function productTexts({ name, maker, line, traits }: ProductSeed, market: Market) {
  const texts = TEXTS[market];
  if (traits?.classification === 'egift') {
    const terms = texts.egiftTerms.map((term) => `<li>${term}</li>`).join('');
    return { description: texts.egift, how_to_use: `<ul>${terms}</ul>`, ingredients: '' };
  }
  // The brand is escaped for the markup: "A & B" becomes "A &amp; B".
  return {
    description: texts.description(name, maker.brand.name.replace('&', '&amp;')),
    how_to_use: texts.howToUse,
    ingredients: line.department === 'Beauty Tools' ? '' : INGREDIENTS,
  };
}
