/*
 * Picks up to three editorials of one market and one object type and reshapes them as campaign
 * posts. The title comes from the article before the video; a missing article picture falls back
 * to the video id.
 */
import type { CampaignPost } from '@/types/campaign';
import type { Market } from '../../accounts';
import { editorials } from '../../community/editorials';

const PER_SECTION = 3;

/** The community's newest articles or videos, in the catalog's shape. */
export const campaignPosts = (market: Market, kind: string) =>
  editorials
    .where((post) => post.market === market && post.object_type === kind)
    .slice(0, PER_SECTION)
    .map(
      ({ _id, object_id, category, article, video }): CampaignPost => ({
        _id,
        id: object_id,
        newsfeed_id: _id,
        title: (article ?? video)?.post_title,
        category,
        attachments: [{ url: article?.image_s3 ?? video?.youtube_id }],
      }),
    );
