import type { CollectionProductEntry } from '@/types/collection';

export const TEMPLATE_IDS = ['templateA', 'templateB', 'templateC'] as const;

export type TemplateId = (typeof TEMPLATE_IDS)[number];

const UP_TO_FOUR = [
  { no_of_product: 1, icon: 'BOX_WITH_ONE_SQUARE' },
  { no_of_product: 2, icon: 'BOX_WITH_TWO_SQUARE' },
  { no_of_product: 3, icon: 'BOX_WITH_THREE_SQUARE' },
  { no_of_product: 4, icon: 'BOX_WITH_FOUR_SQUARE' },
] as const;

const UP_TO_SIX = [...UP_TO_FOUR, { no_of_product: 6, icon: 'BOX_WITH_SIX_SQUARE' }] as const;

export const TEMPLATE_BOX_OPTIONS = { templateA: UP_TO_SIX, templateB: UP_TO_SIX, templateC: UP_TO_FOUR };

export interface Story {
  template: TemplateId;
  numberOfBoxes: number;
  /** In the order of choice, which is the order of the boxes. */
  selectedProducts: CollectionProductEntry[];
}

/** The collection can fill that many boxes, and they hold what is already chosen. */
export const canShow = (story: Story, boxes: number, productCount: number) =>
  boxes <= productCount && boxes >= story.selectedProducts.length;

/** Moves to the neighbouring number of boxes, where there is one that can be shown. */
export function stepBoxes(story: Story, step: 1 | -1, productCount: number): Story {
  const counts = TEMPLATE_BOX_OPTIONS[story.template].map(({ no_of_product }): number => no_of_product);
  const numberOfBoxes = counts[counts.indexOf(story.numberOfBoxes) + step];
  return numberOfBoxes && canShow(story, numberOfBoxes, productCount) ? { ...story, numberOfBoxes } : story;
}

export const isFull = (story: Story) => story.selectedProducts.length >= story.numberOfBoxes;

export const isSelected = (story: Story, product: CollectionProductEntry) =>
  story.selectedProducts.some(({ id }) => id === product.id);

export const toggleProduct = (story: Story, product: CollectionProductEntry): Story => ({
  ...story,
  selectedProducts: isSelected(story, product)
    ? story.selectedProducts.filter(({ id }) => id !== product.id)
    : [...story.selectedProducts, product],
});
