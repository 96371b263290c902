import type { Filter } from '@/types/api';

export type ProfileFilterSource = 'MyProfile' | 'MyWishlist';

/** Ids, in the order they were chosen. */
export type ProfileChoice = Record<'brands' | 'origins' | 'categories', string[]>;

export const NOTHING_CHOSEN: ProfileChoice = { brands: [], origins: [], categories: [] };

const chosenOf = (lists: Record<string, string[]>) =>
  Object.entries(lists).filter(([, ids]) => ids.length > 0);

export const wishlistConditions = ({ brands, origins }: ProfileChoice): Filter =>
  Object.fromEntries(chosenOf({ brand: brands, country_tag_id: origins }));

export const productConditions = ({ brands, origins, categories }: ProfileChoice): Filter =>
  Object.fromEntries(
    chosenOf({
      'product.brand.id': brands,
      'product.brand.country_tag_id': origins,
      'product.categories.id': categories,
    }).map(([field, ids]) => [field, { $in: ids }]),
  );

export const expertConditions = (isOwnerExpert?: boolean, isViewerExpert?: boolean): Filter => ({
  ...(isOwnerExpert && { 'user.is_expert_reviewer': true }),
  ...(isViewerExpert !== undefined && { is_new_response: isViewerExpert }),
});

export interface ChoiceProps {
  choice: ProfileChoice;
  onToggle: (list: keyof ProfileChoice, id: string) => void;
}
