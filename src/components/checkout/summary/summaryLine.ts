import type { BuyOption, CartPackEntry, EGiftInfo } from '@/types/cart';
import type { OrderPackItem } from '@/types/orderProduct';
import type { Preorder } from '@/types/product';
import { getCombinationAttributeValue } from '@/utils/variantTexts';

interface Picture {
  url?: string;
  is_cover?: boolean;
}

interface LineFacts {
  image?: Picture;
  images?: Picture[];
  brand?: { name?: string };
  name?: string;
  combination?: {
    attributes?: object;
    name?: string;
    price_after_discount?: number;
    total_value_point?: number;
    total_value_amount?: number;
  };
  is_pack?: boolean;
  pack_detail?: (CartPackEntry | OrderPackItem)[];
  preorder?: Preorder[];
}

/** What a cart's line, a cart's gift and an order's line have in common. */
export interface SummaryLine extends LineFacts {
  _id?: string;
  id?: number;
  combination_id?: string;
  detail?: LineFacts;
  product?: LineFacts;
  quantity?: number;
  price_after_discount?: number;
  special_price_voucher_id?: string;
  applied_free_products_voucher_id?: string;
  buy_option?: BuyOption;
  total_point?: number;
  egift_info?: Partial<EGiftInfo>;
}

/** The product record inside the line outranks the line's own fields. */
export function factsOf(line: SummaryLine) {
  const source = line.detail ?? line.product;
  const fact = <Name extends keyof LineFacts>(name: Name): LineFacts[Name] => source?.[name] ?? line[name];
  const pictures = fact('images');
  const combination = fact('combination');

  return {
    imageUrl: (fact('image') ?? pictures?.find(({ is_cover }) => is_cover) ?? pictures?.[0])?.url,
    brand: fact('brand')?.name,
    name: fact('name'),
    combination,
    variant: combination?.attributes
      ? getCombinationAttributeValue(combination.attributes, {
          keyLabels: true,
          joiner: ' ',
          hideValues: true,
        }).text
      : combination?.name,
    pack: fact('is_pack') ? (fact('pack_detail') ?? []).filter((entry) => 'id' in entry) : undefined,
    preorder: fact('preorder'),
  };
}
