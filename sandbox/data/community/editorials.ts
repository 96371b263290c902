/*
 * Turns the static stories of both markets into newsfeed posts and keeps them in one table,
 * `editorials`. `postsOf` computes each field from the kind, the market and the story's position,
 * so no post is written out by hand. The posts carry no likes, comments or owner details;
 * `presentPost` adds those for each request.
 */
import type { NewsfeedPost } from '@/types/newsfeed';
import { origin } from '../../kit/origin';
import { cycle, idOf } from '../../kit/random';
import { table } from '../../kit/state';
import { hoursAgo } from '../../kit/time';
import { coverPicture } from '../../pictures/addresses';
import type { Market } from '../accounts';
import { slugOf } from '../catalog/slug';
import { community } from '../members';
import { STORIES } from './editorialTexts';
import type { Subject } from './likes';

/** A post before anyone has looked at it: without its author's details, likes and comments. */
export type Post = NewsfeedPost & Subject & { owner_id: string; updated_at?: string };

function postsOf(market: Market) {
  const experts = community(market).filter((member) => member.is_expert_reviewer);

  // `shelf` is 0 for articles, 1 for videos and 2 for shorts, following the key order in
  // `STORIES`.
  return Object.entries(STORIES[market]).flatMap(([kind, stories], shelf) =>
    stories.map(([main_category, post_title, summary], index): Post => {
      const key = `${kind} ${market} ${index}`;
      // A short is also emitted as a 'video', so this extra tag is what tells the two apart.
      const names = kind === 'shorts' ? ['shorts', main_category] : [main_category];
      const tags = names.map((name) => ({ _id: idOf(`post tag ${name}`), name }));
      // Each kind has its own hundred: the first article gets 1, the first video 101, the first
      // short 201. The numbers stay distinct within a market while a kind has at most 100 stories.
      const story = { slug: slugOf(shelf * 100 + index + 1, post_title), post_title, main_category };
      // The third video has shelf 1 and index 2, so it is 3 + 7 + 82 = 92 hours old.
      const created_at = hoursAgo(3 + shelf * 7 + index * 41);
      const post = {
        _id: idOf(`post ${key}`),
        object_id: idOf(key),
        owner_id: cycle(experts, (index + shelf) % 4)._id,
        market,
        tags,
        created_at,
        updated_at: created_at,
        category: { name: main_category },
        is_trending: index % 4 === 0,
      };

      if (kind === 'articles') {
        const image_s3 = coverPicture(key);
        return { ...post, object_type: 'article', article: { ...story, post_excerpt: summary, image_s3 } };
      }
      const video = { ...story, tags, youtube_id: post._id.slice(0, 11), post_content: `<p>${summary}</p>` };
      return { ...post, object_type: 'video', video };
    }),
  );
}

/** The articles and videos, written by each market's first four experts. */
export const editorials = table(() => [...postsOf('id'), ...postsOf('vn')]);

export const articlePage = (slug = '') => `${origin()}/web/magazine/article/${slug}`;
