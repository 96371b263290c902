import type { StyleProp, ViewStyle } from 'react-native';
import type { Product } from '@/types/product';
import type { ProductReferrer } from '@/types/routes/product';
import type { FlashSaleStatus } from '@/utils/flashSaleStatus';

interface SpecialPriceDetail {
  /** What the bag must hold for the offer; shown while it is not `available`. */
  rule?: string;
  available?: boolean;
  onAddToBag?: (product: Product) => void;
}

export interface ProductCardProps extends Omit<ProductReferrer, 'isSearchInitial'> {
  data: Product;
  /** "yourReview" draws an invitation to review. A grid's "column" tile takes its width from `style`. */
  type?: 'column' | 'yourReview';
  /** The tile leads to reviews, not to buying. Default: true, so shop lists pass false, with `showPrice`. */
  isReview?: boolean;
  showPrice?: boolean;
  /** Default: true. */
  withRating?: boolean;
  style?: StyleProp<ViewStyle>;
  /** "YourWishlist" moves the heart into a row of its own; "BestSellerScreen" has its own button label. */
  Screen?: string;
  /** Called with "suggested_product_click" once a tap has opened the product page. */
  handleTracker?: (event: 'suggested_product_click') => void;

  isFlashSale?: boolean;
  flashSaleStatus?: FlashSaleStatus;
  /** A flash-sale carousel's tile has no button. */
  isFromCarousel?: boolean;

  /** A tap hands the product to `itemSelected`; `isWishlistActive` marks the tile as selected. */
  isSelectProduct?: boolean;
  itemSelected?: (product: Product) => void;
  isWishlistActive?: boolean;

  isFromSpecialPriceProduct?: boolean;
  specialPriceProductDetail?: SpecialPriceDetail;

  isCollection?: boolean;
  /** An e-gift card then warns about a bag that is not empty. */
  isFromWishLisst?: boolean;
  /** "BagScreen" reloads the bag after an add. */
  source?: string;
  /** Called when the added-to-bag sheet closes, except on "YourWishlist". */
  wishlistOnPress?: () => void;
  isFeaturedProduct?: boolean;

  /** Of the "yourReview" card: how many the rail holds, and its close icon. */
  totalData?: number;
  onPressCloseIcon?: () => void;
}
