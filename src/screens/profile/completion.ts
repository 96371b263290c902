import type { ProfileEditParams } from '@/types/routes/profile';

const SOURCES = new Set<unknown>([
  'CompleteProfile',
  'ReviewScreen',
  'ProfileScreen',
  'DetailProductMostRelevantReviews',
]);

/** Opened from such a source, a form is a step of profile completion and draws its own header. */
export const isCompletion = (source: ProfileEditParams['source']) => SOURCES.has(source);
