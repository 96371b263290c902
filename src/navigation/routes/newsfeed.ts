import { CommentScreen } from '@/screens/newsfeed/comments/CommentScreen';
import { ArticleDetails } from '@/screens/newsfeed/details/ArticleDetails';
import { NewsfeedVideoDetails } from '@/screens/newsfeed/details/NewsfeedVideoDetails';
import { NewsfeedScreen } from '@/screens/newsfeed/feed/NewsfeedScreen';
import { FollowListScreen } from '@/screens/newsfeed/people/FollowListScreen';
import { LikesScreen } from '@/screens/newsfeed/people/LikesScreen';
import { ShortVideoScreen } from '@/screens/newsfeed/shorts/ShortVideoScreen';
import type { NewsfeedRoutes } from '@/types/routes/newsfeed';
import { bare, leftTitle, titleOnly } from '../header/headerSpec';
import type { RouteTable } from '../routeEntry';

export const newsfeedRoutes: RouteTable<NewsfeedRoutes> = {
  NewsfeedScreen: {
    screen: () => NewsfeedScreen,
    once: true,
    stacks: ['newsfeed', 'profile'],
    header: () => titleOnly('Newsfeed', { right: { type: 'newsfeed' } }),
    in: { profile: { header: () => bare({ right: { type: 'newsfeed' } }) } },
  },
  LikesScreen: {
    screen: () => LikesScreen,
    card: true,
  },
  CommentScreen: {
    screen: () => CommentScreen,
    header: ({ title = 'Comments' }) => leftTitle(title),
  },
  ArticleDetails: {
    screen: () => ArticleDetails,
    header: () => leftTitle('Article'),
  },
  NewsfeedVideoDetails: {
    screen: () => NewsfeedVideoDetails,
    header: () => leftTitle('Video'),
  },
  ShortVideoScreen: {
    screen: () => ShortVideoScreen,
  },
  FollowListScreen: {
    screen: () => FollowListScreen,
    header: ({ title }) => leftTitle(title),
  },
};
