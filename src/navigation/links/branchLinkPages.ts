import { publicApiService } from '@/services/publicApi';
import { attempt } from '@/stores/core/request';
import { getURLParamsToObject } from '@/utils/query';
import type { BranchLink } from './branchLink';
import { readAddress } from './linkAddress';
import { findBrand, type LinkContext, type Page, wasLost } from './linkRule';

export async function findBrandPage({ field, productId, fallbackUrl }: BranchLink, context: LinkContext) {
  const url = field('$canonical_url') || fallbackUrl;
  const brand = await findBrand({ _id: productId, slug: readAddress(url).path }, context);
  context.open({
    pageType: 'product_by_manufacturer',
    valueType: brand?._id || productId,
    headerTitle: brand?.name || field('product_name') || field('name'),
    url,
    tab: /[?&]tab=([^&#]*)/.exec(url)?.[1],
  });
}

export async function openUserProfile({ field }: BranchLink, { open }: LinkContext) {
  const userName = field('user_name');
  const outcome = await attempt(() => publicApiService.getProfile(userName));
  const profile = outcome.status === 'fulfilled' ? outcome.data : undefined;
  open({
    pageType: 'user_profile_screen',
    valueType: userName,
    data: { _id: profile?._id, name: profile?.name },
  });
}

export async function checkPasswordReset({ field, fallbackUrl }: BranchLink, context: LinkContext) {
  const key = field('password_key');
  const token = field('password_token');
  const check = await attempt(() =>
    publicApiService.resetPasswordCheck({ password_key: key, password_token: token }),
  );
  if (wasLost(check, context) || !context.isStillThere()) return;
  if (check.status !== 'fulfilled' || !check.data) return context.navigation.navigate('LinkExpiredScreen');

  context.root.authStore.setNavigationViaDeeplink(true);
  context.open({
    pageType: 'forget_password_from_email',
    data: { isEmail: true, key, token, userId: getURLParamsToObject(fallbackUrl).uid },
  });
}

/** The page opens only while the programme is running. */
export const openTrovia = (page: Page, { root, open }: LinkContext) =>
  root.authStore.onDeeplinkTrovia({ onSuccess: () => open(page) });

/** Partner vouchers are for members, and Vietnam has none. */
export function openRewards(page: Page, { wasInVietnam }: BranchLink, context: LinkContext) {
  if (!context.root.authStore.authenticated) return context.open({ pageType: 'login' });
  return wasInVietnam ? undefined : openTrovia(page, context);
}
