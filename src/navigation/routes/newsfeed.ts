import type { NewsfeedRoutes } from '@/types/routes/newsfeed';
import { bare, leftTitle, titleOnly } from '../header/headerSpec';
import { MAIN_STACKS, type RouteTable } from '../routeEntry';

export const newsfeedRoutes: RouteTable<NewsfeedRoutes> = {
  NewsfeedScreen: {
    stacks: ['newsfeed', 'profile'],
    header: () => titleOnly('Newsfeed', { right: { type: 'newsfeed' } }),
    in: { profile: { header: () => bare({ right: { type: 'newsfeed' } }) } },
  },
  LikesScreen: {
    stacks: MAIN_STACKS,
  },
  CommentScreen: {
    stacks: MAIN_STACKS,
    header: ({ title }) => leftTitle(title),
  },
  ArticleDetails: {
    stacks: ['shop', 'review', 'newsfeed'],
    header: () => leftTitle('Article'),
  },
  NewsfeedVideoDetails: {
    stacks: MAIN_STACKS,
    header: () => leftTitle('Video'),
  },
  ShortVideoScreen: {
    stacks: ['shop', 'newsfeed'],
  },
  FollowListScreen: {
    stacks: MAIN_STACKS,
    header: ({ title }) => leftTitle(title),
  },
};
