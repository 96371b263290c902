import { useStores } from '@/stores/useStores';

/** What the templates print of the collection that is being shared. */
export function useSharedCollection() {
  const post = useStores().newsfeedStore.openCollection.newsfeedCollectionShareData;
  return { title: post?.collection?.title, handle: `@${post?.owner?.user_name ?? ''}` };
}
