import type { LinkParams } from '@/types/trackers';

/** A link's field as text. Anyone can make a link, so a field can hold anything. */
export function fieldOf(params: LinkParams, name: string) {
  const value = params[name];
  return typeof value === 'string' || typeof value === 'number' ? String(value) : '';
}

export function readBranchLink(params: LinkParams, wasInVietnam: boolean) {
  const field = (name: string) => fieldOf(params, name);
  const named = field('category_name');
  const screen = field('screen_name');
  return {
    field,
    screen,
    category: named && named !== 'share' ? named : screen || named,
    feature: field('~feature'),
    productId: field('product_id'),
    desktopUrl: field('$desktop_url'),
    fallbackUrl: field('$fallback_url'),
    /** The market before the link switched it. */
    wasInVietnam,
  };
}

export type BranchLink = ReturnType<typeof readBranchLink>;
