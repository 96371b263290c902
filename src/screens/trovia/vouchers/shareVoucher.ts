import { envConfig } from '@/config/envConfig';
import { branch } from '@/platform/branch';
import { openNativeShare } from '@/utils/share';

/** A link that comes late opens nothing over another page. */
export async function shareVoucher(category_id: string, voucher_id: string, isInFront: () => boolean) {
  const site = envConfig.TAVRINE_WEB_URL;
  try {
    const link = await branch.createShortLink({
      canonicalIdentifier: site,
      content: { locallyIndex: true, contentDescription: 'Trovia Voucher' },
      linkProperties: { feature: 'share', channel: 'facebook' },
      controlParams: {
        $fallback_url: `${site}/kivoTroviaVoucher`,
        $deeplink_path: true,
        screen_name: 'kivoTroviaVoucher',
        category_id,
        voucher_id,
      },
    });
    if (isInFront()) await openNativeShare('share url', link);
  } catch {
    // Without a link there is nothing to share.
  }
}
