/*
 * Invents the sandbox catalog once, when the module loads, and keeps it as an array. inventCatalog
 * starts from the known seeds, fills up with ordinary products, then adds packs built from those,
 * then e-gift cards. The random draws come from one dice passed from function to function, so the
 * sequence of draws is part of the result. An id is the seed's place in the array plus a fixed
 * start, which lets findSeed look it up by index; nothing may be removed or reordered afterwards.
 */
import { type Dice, dice } from '../../kit/random';
import { MAKERS, type Maker, makerNamed } from './brands';
import { EGIFT_LINE, PRODUCT_LINES, type ProductLine } from './categories';
import { EGIFT_NOMINALS, KNOWN_SEEDS } from './knownProducts';
import type { ProductSeed } from './productSeed';
import { HAIR_TAGS, SKIN_TAGS } from './tags';
import { inTwoSizes, ONLY_VARIANT, VARIANT_SETS } from './variants';

/**
 * Each seed's id must be this plus its index. nextId sees to that for the invented ones; the known
 * seeds come first and have to carry matching ids themselves.
 */
const FIRST_ID = 1001;
/**
 * The grand total, packs and e-gift cards included: 2000 - 60 - 7 leaves 1933 places for known and
 * ordinary products.
 */
const PRODUCT_COUNT = 2000;
const PACK_COUNT = 60;

const words = (list: string) => list.split(', ');

const CARE_WORDS = [
  words('Centella, Rice, Green Tea, Ceramide, Vitamin C, Mugwort, Rose, Aloe, Honey, Peptide, Oat, Lotus'),
  words('Calming, Hydrating, Brightening, Renewing, Purifying, Firming, Soothing, Daily, Overnight'),
];

// A name takes one word of each list, then the name of its line.
const NAME_WORDS: Record<string, string[][]> = {
  Makeup: [
    words('Cloud, Petal, Muse, Studio, Bare, Icon, Daydream, Afterglow, Sorbet, Cashmere'),
    words('Matte, Dewy, Satin, Longwear, Weightless, Blurring, Sheer, Luminous'),
  ],
  'Hair Care': [
    words('Argan, Keratin, Rosemary, Coconut, Ginseng, Biotin, Camellia, Pomelo'),
    words('Repair, Volume, Smoothing, Anti-Frizz, Scalp Care, Shine, Strengthening'),
  ],
  Fragrance: [
    words('Amber, Neroli, Fig, Peony, Vetiver, Santal, Vanilla, Oud, Iris'),
    words('Dusk, Garden, Monsoon, Reverie, Noir, Coast, Bloom, Letter'),
  ],
  'Beauty Tools': [
    words('Studio, Travel, Artist, Everyday, Bamboo, Rose Gold, Pearl'),
    words('Soft Touch, Precision, Airy, Pro, Essential, Deluxe'),
  ],
};

/**
 * A department missing here gets the skin tags. An empty list is not nullish, so it survives the
 * `??` in inventProduct and means no tags.
 */
const TAGS_BY_DEPARTMENT: Record<string, typeof SKIN_TAGS> = {
  'Hair Care': HAIR_TAGS,
  Fragrance: [],
  'Beauty Tools': [],
};

const OCCASIONS = words(
  'Thank You, With Love, Congratulations, Best Friend, New Year, Just for You, Graduation',
);
const PACK_NAMES = words('Starter Duo, Value Pack, Essentials Set, Weekend Kit, Best of Set');

/**
 * Worked out once, as inventProduct needs it for each draw. Its fallback to all lines covers a
 * maker missing from the map, not one with an empty list.
 */
const LINES_BY_MAKER = new Map(
  MAKERS.map((maker) => [
    maker,
    PRODUCT_LINES.filter((line) => maker.departments.some((name) => name === line.department)),
  ]),
);

function variantsOf(random: Dice, line: ProductLine) {
  const all = VARIANT_SETS[line.variants];
  // Takes variants from the front of the set, so the order in VARIANT_SETS decides which are
  // common. The Math.max keeps the range valid for a set of one, where slice simply returns that
  // one.
  const chosen = all.slice(0, random.chance(0.3) ? 1 : random.between(2, Math.max(2, all.length)));
  const variants = line.variants === 'complexion' && random.chance(0.2) ? inTwoSizes(chosen) : chosen;
  const isSoldOut = random.chance(0.05);
  // A lone variant runs out just through the product-wide roll; the extra 8% is for products with
  // several. Vietnam's stock is rolled apart and ignores isSoldOut.
  return variants.map((variant) => ({
    ...variant,
    stock: isSoldOut || (variants.length > 1 && random.chance(0.08)) ? 0 : random.between(8, 240),
    stockInVietnam: random.chance(0.06) ? 0 : random.between(8, 120),
  }));
}

function discountOf(random: Dice, price: number): ProductSeed['discount'] {
  if (random.chance(0.3)) return { percentage: random.pick([10, 15, 20, 25, 30, 40, 50]) };
  // The price floor keeps the amount under a quarter of the price.
  return price > 60_000 && random.chance(0.05) ? { amount: random.pick([10_000, 15_000]) } : undefined;
}

function inventProduct(random: Dice, id: number, maker: Maker): ProductSeed {
  const line = random.pick(LINES_BY_MAKER.get(maker) ?? PRODUCT_LINES);
  const name = [...(NAME_WORDS[line.department] ?? CARE_WORDS).map((list) => random.pick(list)), line.name];
  // The roll is a percentage, and the rest of the divisor rounds to whole thousands: 90,000 at
  // level 1.2 with a roll of 105 gives 113.4, so 113,000.
  const price = Math.round((line.price * maker.priceLevel * random.between(80, 130)) / 100_000) * 1000;
  const isBundle = random.chance(0.025);
  const isPreOrder = random.chance(0.015);
  // Cubing makes bestsellers rare: a roll of 50 becomes 0.125, or 1,875 orders before the small
  // extra. Trending takes a roll of at least 95, since 0.94 cubed is about 0.83.
  const popularity = (random.between(0, 100) / 100) ** 3;
  const tags = TAGS_BY_DEPARTMENT[line.department] ?? SKIN_TAGS;
  return {
    id,
    name: name.join(' ') + (isBundle ? ' Gift Box' : ''),
    maker,
    line,
    price: isBundle ? price * 2 : price,
    variants: isBundle ? [ONLY_VARIANT] : variantsOf(random, line),
    discount: discountOf(random, price),
    soldIn: random.chance(0.1) ? random.pick(['id', 'id', 'vn', 'nowhere']) : undefined,
    hasFrame: random.chance(0.02),
    tags: tags.filter(() => random.chance(0.3)),
    ageInDays: isPreOrder || random.chance(0.12) ? random.between(3, 30) : random.between(31, 900),
    orders: Math.round(popularity * 15_000) + random.between(0, 40),
    reviews: isPreOrder ? 0 : Math.round(popularity * random.between(20, 90)),
    rating: random.chance(0.85) ? random.between(40, 49) / 10 : random.between(22, 39) / 10,
    traits: {
      classification: isBundle ? 'bundle_physical' : 'sellable_products',
      is_pre_order: isPreOrder,
      is_exclusive: random.chance(0.08),
      is_buy_one_get_one_free: random.chance(0.02),
      is_online: random.chance(0.06),
      is_limited: random.chance(0.03),
      is_dangerous: line.shape === 'perfume' || line.name === 'Hair Spray',
      is_trending: popularity > 0.85,
    },
  };
}

/**
 * A pack is sold in both shops, so each member must be too, with stock of every variant in both. A
 * seed without traits or explicit stock numbers fails as well.
 */
const canBePacked = ({ soldIn, traits, variants }: ProductSeed) =>
  !soldIn &&
  traits?.classification === 'sellable_products' &&
  !traits.is_pre_order &&
  !traits.is_dangerous &&
  variants.every(({ stock, stockInVietnam }) => stock && stockInVietnam);

/**
 * Tags, age, orders and rating are inherited from the lead, while its traits are replaced whole.
 * Cutting the line's name leaves a trailing space that separates the pack name: "Rose Calming
 * Serum" becomes "Rose Calming Value Pack". The price is the sum before the members' own
 * discounts.
 */
function inventPack(random: Dice, id: number, candidates: ProductSeed[]): ProductSeed {
  const lead = random.pick(candidates);
  const others = candidates.filter((other) => other.maker === lead.maker && other !== lead);
  const members = [lead, ...others.slice(0, random.between(1, 2))];
  return {
    ...lead,
    id,
    name: `${lead.name.replace(lead.line.name, '')}${random.pick(PACK_NAMES)}`,
    price: members.reduce((sum, member) => sum + member.price, 0),
    variants: [ONLY_VARIANT],
    discount: { percentage: random.pick([15, 20, 25]) },
    packOf: members.map((member) => member.id),
    reviews: 0,
    traits: { classification: 'bundle_virtual' },
  };
}

/**
 * Even indexes offer all nominals, odd ones skip the first.
 */
const inventEGift = (id: number, occasion: string, index: number): ProductSeed => ({
  id,
  name: `${occasion} E-Gift Card`,
  maker: makerNamed('Tavrine'),
  line: EGIFT_LINE,
  price: EGIFT_LINE.price,
  variants: EGIFT_NOMINALS.slice(index % 2),
  tags: [],
  ageInDays: 100 + index * 30,
  orders: 900 - index * 100,
  reviews: 0,
  rating: 0,
  traits: { classification: 'egift' },
});

function inventCatalog() {
  const random = dice('products');
  const seeds = [...KNOWN_SEEDS];
  // Reads the current length, so call it once per seed, just before the push.
  const nextId = () => FIRST_ID + seeds.length;
  const names = new Set<string>();

  while (seeds.length < PRODUCT_COUNT - PACK_COUNT - OCCASIONS.length) {
    const seed = inventProduct(random, nextId(), random.pick(MAKERS));
    const fullName = `${seed.maker.brand.name} ${seed.name}`;
    // A repeated name is dropped and the loop tries again; the length has not grown, so the next
    // attempt reuses the id.
    if (!names.has(fullName)) seeds.push(seed);
    names.add(fullName);
  }
  // Filtered before the first pack is added, so packs cannot contain packs and members precede
  // them, as buildCatalog needs when it looks members up.
  const packable = seeds.filter(canBePacked);
  for (let count = 0; count < PACK_COUNT; count++) seeds.push(inventPack(random, nextId(), packable));
  for (const [index, occasion] of OCCASIONS.entries()) seeds.push(inventEGift(nextId(), occasion, index));
  return seeds;
}

export const PRODUCT_SEEDS = inventCatalog();

/**
 * Gives undefined for an id outside the catalog.
 */
export const findSeed = (id: number) => PRODUCT_SEEDS[id - FIRST_ID];
