import type { Collection } from '@/types/collection';
import type { PostCopies } from '../PostCopies';
import type { UserCollections } from './UserCollections';

/** A collection is held by the user's own list and by every copy of its post. A change made here reaches them all. */
export class CollectionCopies {
  constructor(
    private readonly own: UserCollections,
    private readonly posts: PostCopies,
  ) {}

  update(id: string, changesOf: (held: Collection) => Partial<Collection>) {
    this.own.pager.update((held) => (held._id === id ? { ...held, ...changesOf(held) } : held));
    this.posts.update((post) => {
      if (post.collection?._id !== id) return post;
      const changes = changesOf(post.collection);
      return {
        ...post,
        visibility_to: changes.visibility_to ?? post.visibility_to,
        collection: { ...post.collection, ...changes },
      };
    });
  }

  remove(id: string) {
    this.own.pager.remove(({ _id }) => _id === id);
    this.posts.remove(({ object_id }) => object_id === id);
  }
}
