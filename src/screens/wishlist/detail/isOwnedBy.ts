import type { Collection } from '@/types/collection';

/** A guest owns nothing, not even a collection that names no owner. */
export const isOwnedBy = (collection: Collection, user?: { _id: string } | null) =>
  Boolean(user && collection.user?.id === user._id);
