/*
 * Derives the editable form from a post and decides whether an edited form may be saved.
 * `EditCollection` seeds its state with `formOf` and enables its save button with `canSave`.
 */
import type { PickedImage } from '@/types/device';
import type { NewsfeedPost } from '@/types/newsfeed';
import { isValidLength } from './CollectionInput';

export type EditedPost = Pick<NewsfeedPost, 'visibility_to' | 'collection'>;

export interface EditForm {
  title?: string;
  description?: string;
  is_private: boolean;
  /** A picked file, or the address of the cover that is kept. */
  cover: PickedImage | string | null;
}

/** Only an expert's collection has a cover to edit. */
export const formOf = ({ visibility_to, collection }: EditedPost): EditForm => ({
  title: collection?.title,
  description: collection?.description,
  is_private: visibility_to === 'private',
  cover: (collection?.user?.is_expert_reviewer && collection.cover?.url) || null,
});

/**
 * Needs valid texts and at least one difference from the record. A missing text skips the length
 * check, but an emptied one is measured as 0. Only the check trims, so "A" changed to "A " counts
 * as a difference.
 */
export function canSave(form: EditForm, post: EditedPost) {
  // Values are compared with `!==`, so a picked file, being an object, differs from any saved
  // address.
  const saved = { ...formOf(post), cover: post.collection?.cover?.url || null };
  const isValid = (['title', 'description'] as const).every((field) => {
    const text = form[field];
    return text === undefined || isValidLength(field, text.trim().length);
  });
  return (
    isValid &&
    (['title', 'description', 'is_private', 'cover'] as const).some((field) => form[field] !== saved[field])
  );
}
