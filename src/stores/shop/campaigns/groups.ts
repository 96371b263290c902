import { catalogService } from '@/services/catalog';
import type { SectionRequest } from '@/services/catalog/campaignPages';
import type { Step } from '@/stores/core/inSteps';
import type { CampaignProductGroup } from '@/types/campaign';
import type { Product } from '@/types/product';
import { removeDuplicateArrayByID } from '@/utils/lists';

/** A page whose sections are being loaded. */
export interface Walk {
  slug: string;
  fromHome: boolean;
  step: Step;
}

type Wanted = Omit<SectionRequest, 'slug'>;

export const productsOf = async ({ slug, fromHome, step }: Walk, wanted: Wanted) =>
  (await step(() => catalogService.getProductCampaign({ ...wanted, slug }, fromHome))) ?? [];

/** The first page of a section of `type`: posts for articles and videos, else products. */
export async function firstGroup(
  walk: Walk,
  type: string | undefined,
  wanted: Wanted,
): Promise<CampaignProductGroup> {
  const group = { skip: 0, title: wanted.title };
  if (type !== 'article' && type !== 'video') return { ...group, product: await productsOf(walk, wanted) };
  const { slug, fromHome, step } = walk;
  const posts = await step(() => catalogService.getCampaignPosts(type, { ...wanted, slug }, fromHome));
  return { ...group, product: [], posts: posts ?? [] };
}

/** The products that `listed` names, in its order. The back end writes an id as a number or as text. */
export const inListedOrder = (products: Product[], listed: { id: number | string }[] = []) =>
  listed.flatMap(({ id }) => products.find((product) => `${product.id}` === `${id}`) ?? []);

export const withPage = <Group extends CampaignProductGroup>(
  group: Group,
  page: Product[] | null,
  skip: number,
) => ({
  ...group,
  product: removeDuplicateArrayByID([...group.product, ...(page ?? [])]),
  skip,
});

/** The groups of a page that was loaded anew, with the further products that were on show. */
export const withHeldPages = <Group extends CampaignProductGroup & { parent_title?: string }>(
  groups: Group[],
  heldGroups: Group[] | null,
) =>
  groups.map((group) => {
    const held = heldGroups?.find(
      ({ title, parent_title }) => title === group.title && parent_title === group.parent_title,
    );
    if (!held || held.product.length <= group.product.length) return group;
    return withPage({ ...held, product: group.product }, held.product, held.skip);
  });

export const tabFilter = (tab_code: string) => ({ is_child: true, tab_code });

export const categoryPageSize = (isSlider: boolean | undefined) => (isSlider ? 5 : 10);
