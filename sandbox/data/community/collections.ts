/*
 * Seeds members' product collections for both markets and shapes them for the app. Each collection
 * joins a theme's texts with products drawn from the matching department's shelf. They are stored
 * with product ids, and presentCollection looks up the products and the owner when a collection is
 * shown.
 */
import type { Collection, CollectionCover } from '@/types/collection';
import { cycle, dice, idOf } from '../../kit/random';
import { table } from '../../kit/state';
import { hoursAgo } from '../../kit/time';
import { coverPicture } from '../../pictures/addresses';
import { ACCOUNTS, type Market } from '../accounts';
import { buyableProducts, findProduct } from '../catalog/products';
import { community, type Member } from '../members';
import { author, writer } from './people';

/**
 * Holds ids instead of records, so names and pictures are read from the catalog on each
 * presentation. `market` decides which catalog the ids are looked up in.
 */
export interface StoredCollection {
  _id: string;
  newsfeed_id: string;
  market: Market;
  memberId: string;
  title: string;
  description: string;
  cover: CollectionCover;
  is_private: boolean;
  is_featured: boolean;
  productIds: number[];
  created_at: string;
}

type Text = [title: string, description: string];

/**
 * The position matters: it goes into the ids, picks the shelf and, for the demo member, decides
 * what is featured or private. Append or reorder with that in mind.
 */
const THEMES: ({ department: string } & Record<Market, Text>)[] = [
  {
    department: 'Skin Care',
    id: ['Rutinitas Pagi Andalan', 'Yang kupakai setiap pagi sebelum berangkat.'],
    vn: ['Chu trình buổi sáng', 'Những món mình dùng mỗi sáng trước khi ra ngoài.'],
  },
  {
    department: 'Makeup',
    id: ['Makeup ke Kantor', 'Ringan, cepat, dan tahan sampai sore.'],
    vn: ['Trang điểm đi làm', 'Nhẹ nhàng, nhanh gọn và bền đến chiều.'],
  },
  {
    department: 'Hair Care',
    id: ['Penyelamat Rambut Kering', 'Untuk rambut yang sering diwarnai dan dicatok.'],
    vn: ['Cứu tinh tóc khô xơ', 'Dành cho mái tóc hay nhuộm và tạo kiểu.'],
  },
  {
    department: 'Fragrance',
    id: ['Wangi Sepanjang Hari', 'Aroma yang paling sering dapat pujian.'],
    vn: ['Thơm cả ngày dài', 'Những mùi hương được khen nhiều nhất.'],
  },
  {
    department: 'Bath & Body',
    id: ['Spa di Rumah', 'Teman me time di akhir pekan.'],
    vn: ['Spa tại nhà', 'Để cuối tuần thật thư giãn.'],
  },
  {
    department: 'Skin Care',
    id: ['Skincare Malam', 'Supaya bangun tidur kulit terasa kenyal.'],
    vn: ['Dưỡng da ban đêm', 'Để sáng dậy da luôn căng mịn.'],
  },
  {
    department: 'Makeup',
    id: ['Siap Kondangan', 'Tetap rapi dari akad sampai resepsi.'],
    vn: ['Đi tiệc cưới', 'Xinh từ lúc đón khách đến khi tàn tiệc.'],
  },
  {
    department: 'Beauty Tools',
    id: ['Isi Meja Riasku', 'Alat yang benar-benar terpakai setiap hari.'],
    vn: ['Góc bàn trang điểm', 'Những dụng cụ ngày nào cũng cần.'],
  },
  {
    department: 'Skin Care',
    id: ['Bekal Liburan', 'Yang wajib masuk koper ke mana pun.'],
    vn: ['Hành trang du lịch', 'Đi đâu cũng phải mang theo.'],
  },
  {
    department: 'Bath & Body',
    id: ['Ide Kado Sahabat', 'Pilihan aman yang pasti terpakai.'],
    vn: ['Quà tặng bạn thân', 'Những lựa chọn ai nhận cũng thích.'],
  },
  {
    department: 'Makeup',
    id: ['Incaran Gajian', 'Disimpan dulu sambil menunggu promo.'],
    vn: ['Chờ ngày nhận lương', 'Lưu lại để đợi khuyến mãi.'],
  },
  {
    department: 'Skin Care',
    id: ['Ingin Dicoba', 'Antrean setelah stok di rumah habis.'],
    vn: ['Muốn dùng thử', 'Dùng hết đồ ở nhà rồi sẽ mua.'],
  },
];

function collectionsOf(market: Market) {
  const products = buyableProducts(market);
  // Runs parallel to THEMES, so one theme number finds both the texts and the products.
  // Departments that occur in several themes get equal shelves.
  const shelves = THEMES.map(({ department }) =>
    products.filter((row) => row.parent_category?.name === department),
  );

  // `theme` may run past the end of THEMES, as the members use 1 to 20 against twelve themes.
  // `age` sets the date in steps of 29 hours: 0 is 5 hours ago, 4 is 121.
  function collection(
    owner: Pick<Member, '_id' | 'is_expert_reviewer'>,
    theme: number,
    age: number,
  ): StoredCollection {
    // Seeds the dice and both ids, so an owner may have a theme number just once.
    const key = `collection ${owner._id} ${theme}`;
    const roll = dice(key);
    const [title, description] = cycle(THEMES, theme)[market];
    // The 24 products go to number 0 itself, which the demo member alone uses; members start at 1.
    // Regular members get no cover picture, unlike expert reviewers.
    return {
      _id: idOf(key),
      newsfeed_id: idOf(`post ${key}`),
      market,
      title,
      description,
      memberId: owner._id,
      cover: { media_type: 'image', url: owner.is_expert_reviewer ? coverPicture(key) : '' },
      is_private: false,
      is_featured: true,
      productIds: roll.some(cycle(shelves, theme), theme === 0 ? 24 : roll.between(3, 9)).map(({ id }) => id),
      created_at: hoursAgo(5 + age * 29),
    };
  }

  // The demo member has one of each theme: the first has two pages of products, the last two are private.
  const demo = market === 'vn' ? ACCOUNTS.linh : ACCOUNTS.sari;
  // The flags come after the spread so that they override the defaults of `collection`. With
  // twelve themes, 0 and 1 are featured and 10 and 11 private.
  return [
    ...THEMES.map((_, theme) => ({
      ...collection(demo, theme, 4 + theme * 5),
      is_featured: theme < 2,
      is_private: theme >= THEMES.length - 2,
    })),
    ...community(market)
      .slice(0, 20)
      .map((member, index) => collection(member, index + 1, index)),
  ];
}

/**
 * Both markets share the table, so a reader who wants one has to filter by `market`.
 */
export const collections = table(() => [...collectionsOf('id'), ...collectionsOf('vn')]);

/**
 * A guest has no id to match an owner's, so private collections stay hidden. The market is not
 * checked here.
 */
export const visibleCollections = (viewer: Member | undefined) =>
  collections.where(({ is_private, memberId }) => !is_private || memberId === viewer?._id);

/**
 * Keeps the stored order and drops ids that the market's catalog does not know.
 */
export const productsIn = ({ productIds, market }: StoredCollection) =>
  productIds.flatMap((id) => findProduct(market, id) ?? []);

/**
 * The fields taken out here are internal and stay out of the answer; the privacy flag returns as
 * `visibility_to`. The total counts stored ids, so it can exceed the products listed if some were
 * not found.
 */
export function presentCollection(collection: StoredCollection): Collection {
  const { market, memberId, is_private, productIds, ...written } = collection;
  return {
    ...written,
    visibility_to: is_private ? 'private' : 'kivo',
    user: author(writer(memberId)),
    total_products: productIds.length,
    products: productsIn(collection).map(({ id, name, images, brand }) => ({
      id,
      name,
      image: images.find(({ is_cover }) => is_cover)?.url,
      manufacture_name: brand.name,
    })),
  };
}
