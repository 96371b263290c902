// `id` and `videoId` are the post's `_id`.
export type NewsfeedRoutes = {
  NewsfeedScreen: undefined;
  LikesScreen: { id: string; totalLikes?: number };
  CommentScreen: { id: string; totalComments?: number; title?: string };
  ArticleDetails: { id: string };
  NewsfeedVideoDetails: { id: string };
  ShortVideoScreen: { videoId: string; id?: string; is_deep_link?: boolean };
  FollowListScreen: {
    userID: string;
    /** Lists whom the user follows instead of the user's followers. */
    isFromFollowing: boolean;
    title: string;
    /** The length of the whole list. By default, the one stored with `setFollowFollowingCount`. */
    maxData?: number;
  };
};
