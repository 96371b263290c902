import type { StackNavigation } from '@/types/navigation';
import type { Preorder, Product, ProductCombination, ProductImage } from '@/types/product';
import type { CombinationPick } from '@/types/variantPick';
import { makeTopic } from '../../core/topic';

/** What the added-to-bag sheet shows of a line. */
export interface BagItem {
  brand?: string;
  name: string;
  combination?: ProductCombination;
  /** The product's pictures, for a variant without its own. */
  images?: ProductImage[];
  preorder?: Preorder[] | null;
}

interface Owned {
  /** Of the screen that asked. */
  navigation: StackNavigation;
}

export type BagQuestion = Owned &
  (
    | {
        kind: 'variants';
        products: Product[];
        isFeaturedProduct?: boolean;
        onPicked: (picks: CombinationPick[]) => void;
      }
    | { kind: 'conflict'; text: string; onConfirm: () => void }
  );

export interface BagReceipt extends Owned {
  type: 'add_to_bag' | 'notify';
  bagItem?: BagItem;
  withSuggestions?: boolean;
  onClose?: () => void;
}

export interface WishlistReceipt extends Owned {
  product: Product;
}

type Sheets = { question: BagQuestion; receipt: BagReceipt; wishlisted: WishlistReceipt };

/**
 * The sheets that products have asked for. One host draws them for the whole app, so a tile carries none
 * and may be recycled while its request is under way.
 */
export class ProductSheets {
  /** It can lie over a receipt, whose suggestions are tiles too. */
  question: BagQuestion | null = null;
  receipt: BagReceipt | null = null;
  wishlisted: WishlistReceipt | null = null;

  constructor() {
    makeTopic(this);
  }

  show(sheet: Partial<Sheets>) {
    Object.assign(this, sheet);
  }

  /** Leaves alone a newer sheet that has taken its place. */
  close(sheet: Sheets[keyof Sheets]) {
    if (this.question === sheet) this.question = null;
    if (this.receipt === sheet) this.receipt = null;
    if (this.wishlisted === sheet) this.wishlisted = null;
  }
}
