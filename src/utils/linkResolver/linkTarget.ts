import type { Navigation } from '@/types/navigation';
import type { PasswordResetDetail } from '@/types/routes/auth';
import type { VariantPreset } from '@/types/routes/product';
import type { TroviaParams } from '@/types/routes/trovia';

/** The extra values of some page types. */
interface LinkData extends VariantPreset, PasswordResetDetail, TroviaParams {
  /** Of the user whose profile opens, like `name`. */
  _id?: string;
  name?: string;
  isGuest?: boolean;
}

/** Where a banner, a menu, a notification or an incoming link points. */
export interface LinkTarget {
  pageType?: string | null;
  /** Despite its name, the value itself: an id, slug, path or code. */
  valueType?: string | null;
  url?: string | null;
  navigation: Pick<Navigation, 'navigate' | 'dispatch'>;
  /** The first tab of a brand page. */
  tab?: string | null;
  data?: LinkData;
  /** A landing page then replaces the current screen, unless it is its tab's first, as with `isCampaignToCampaign`. */
  fromBanner?: boolean;
  isCampaignToCampaign?: boolean;
  headerTitle?: string;
  category_type?: string;
  /** The registration link came from a QR invitation. */
  istypeQr?: boolean;
  /** Called first, whether or not anything opens. */
  onDone?: () => void;
}

export type Opener = (target: LinkTarget) => void;
