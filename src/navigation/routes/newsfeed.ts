import { CommentScreen } from '@/screens/newsfeed/comments/CommentScreen';
import { ArticleDetails } from '@/screens/newsfeed/details/ArticleDetails';
import { NewsfeedVideoDetails } from '@/screens/newsfeed/details/NewsfeedVideoDetails';
import { NewsfeedScreen } from '@/screens/newsfeed/feed/NewsfeedScreen';
import { FollowListScreen } from '@/screens/newsfeed/people/FollowListScreen';
import { LikesScreen } from '@/screens/newsfeed/people/LikesScreen';
import { ShortVideoScreen } from '@/screens/newsfeed/shorts/ShortVideoScreen';
import type { NewsfeedRoutes } from '@/types/routes/newsfeed';
import { bare, leftTitle, titleOnly } from '../header/headerSpec';
import { MAIN_STACKS, type RouteTable } from '../routeEntry';

export const newsfeedRoutes: RouteTable<NewsfeedRoutes> = {
  NewsfeedScreen: {
    screen: () => NewsfeedScreen,
    stacks: ['newsfeed', 'profile'],
    header: () => titleOnly('Newsfeed', { right: { type: 'newsfeed' } }),
    in: { profile: { header: () => bare({ right: { type: 'newsfeed' } }) } },
  },
  LikesScreen: {
    screen: () => LikesScreen,
    card: true,
    stacks: MAIN_STACKS,
    pageId: ({ id }) => id,
  },
  CommentScreen: {
    screen: () => CommentScreen,
    stacks: MAIN_STACKS,
    pageId: ({ id }) => id,
    header: ({ title = 'Comments' }) => leftTitle(title),
  },
  ArticleDetails: {
    screen: () => ArticleDetails,
    stacks: ['shop', 'review', 'newsfeed'],
    pageId: ({ id }) => id,
    header: () => leftTitle('Article'),
  },
  NewsfeedVideoDetails: {
    screen: () => NewsfeedVideoDetails,
    stacks: MAIN_STACKS,
    pageId: ({ id }) => id,
    header: () => leftTitle('Video'),
  },
  ShortVideoScreen: {
    screen: () => ShortVideoScreen,
    stacks: ['shop', 'newsfeed'],
  },
  FollowListScreen: {
    screen: () => FollowListScreen,
    stacks: MAIN_STACKS,
    header: ({ title }) => leftTitle(title),
  },
};
