/*
 * Keeps the comments on posts and writes sample ones the first time a post is read. commentsOn is
 * the way in: it seeds the post if needed, then reads the shared table, so reading the table
 * directly can miss comments not yet rolled. Replies live in the same table as comments and are
 * told apart by `parentId`; presentComment nests them again for the app.
 */
import type { Comment, Mention } from '@/types/comment';
import { dice, idOf } from '../../kit/random';
import { state, table } from '../../kit/state';
import type { Market } from '../accounts';
import { community, type Member } from '../members';
import { isSeeded, likeState, type Subject } from './likes';
import { author, writer } from './people';

/**
 * Extends Subject so that likeState can work on a comment as it does on a post.
 */
export interface StoredComment extends Subject {
  newsfeed_id: string;
  /** A reply's top-level comment. */
  parentId?: string;
  memberId: string;
  content: string;
  mentions: Mention[];
  updated_at?: string;
}

const TEXTS: Record<Market, { comments: string[]; replies: string[] }> = {
  id: {
    comments: [
      'Makasih infonya, kak! Membantu banget.',
      'Aman nggak ya untuk kulit sensitif?',
      'Langsung masuk wishlist nih.',
      'Aku juga sudah coba dan setuju banget.',
      'Kalau dipakai setiap hari oke nggak, kak?',
      'Penjelasannya lengkap, ditunggu yang berikutnya!',
      'Duh, jadi keracunan lagi padahal baru gajian.',
      'Untuk pemula cocok nggak ya?',
      'Simpan dulu, nanti coba pas akhir pekan.',
    ],
    replies: ['di aku aman kok, kak.', 'setuju banget!', 'coba pelan-pelan dulu saja, ya.'],
  },
  vn: {
    comments: [
      'Cảm ơn bạn, bài viết hữu ích quá!',
      'Da nhạy cảm có dùng được không bạn?',
      'Cho ngay vào danh sách yêu thích.',
      'Mình cũng thử rồi, đồng ý với bạn luôn.',
      'Dùng hằng ngày có ổn không bạn ơi?',
      'Chi tiết quá, hóng bài tiếp theo!',
      'Vừa nhận lương đã bị dụ nữa rồi.',
      'Người mới bắt đầu có hợp không nhỉ?',
      'Lưu lại cuối tuần thử mới được.',
    ],
    replies: ['mình thấy ổn lắm nha.', 'chuẩn luôn bạn ơi!', 'bạn cứ thử từ từ trước nhé.'],
  },
};

/**
 * Starts empty and fills post by post, as seeding happens on demand.
 */
export const comments = table<StoredComment>();

/** The posts whose comments are in the table. A post's are rolled when it is first looked at. */
const rolled = state(() => new Set<string>());

/**
 * Call it once per post, which commentsOn sees to. The dice is keyed by the post, so the order in
 * which posts are opened does not matter.
 */
function seed(post: Subject) {
  const { _id: newsfeed_id, market } = post;
  const roll = dice(`comments ${newsfeed_id}`);
  const crowd = community(market);
  const posted = Date.parse(post.created_at);
  // Within the half hour after the post, which keeps even the youngest post's comments in the past.
  const write = (minute: number, content: string, more: Partial<StoredComment> = {}) =>
    comments.add({
      _id: idOf(`comment ${newsfeed_id} ${minute}`),
      newsfeed_id,
      market,
      content,
      memberId: roll.pick(crowd)._id,
      mentions: [],
      created_at: new Date(posted + minute * 60_000).toISOString(),
      ...more,
    });

  // Each comment has a slot of three minutes: the comment in the first, a reply in the second. The
  // minute is part of the id, so slots must not overlap. The eighth comment falls on minute 22 and
  // its reply on 23, inside the half hour.
  for (const [index, text] of roll.some(TEXTS[market].comments, roll.between(0, 8)).entries()) {
    const comment = write(index * 3 + 1, text);
    if (!roll.chance(0.35)) continue;
    const { id, name, image, user_name } = author(writer(comment.memberId));
    // The mention repeats the commenter's user name from the text, so the two have to agree.
    write(index * 3 + 2, `@${user_name} ${roll.pick(TEXTS[market].replies)}`, {
      parentId: comment._id,
      mentions: [{ id, name, image, user_name }],
    });
  }
}

/** The post's comments and replies. */
export function commentsOn(post: Subject) {
  // Seeding comes before the read so that the first look already shows the comments. The post is
  // marked even if it was not seeded, which spares later calls the check.
  if (!rolled.value.has(post._id) && isSeeded(post)) seed(post);
  rolled.value.add(post._id);
  return comments.where(({ newsfeed_id }) => newsfeed_id === post._id);
}

/**
 * Calls itself for the replies and stops there, because a comment with a parent gets `replies`
 * undefined. An unedited comment reports its creation time as `updated_at`, so use `is_updated` to
 * tell whether it was edited.
 */
export function presentComment(
  comment: StoredComment,
  viewer: Member | undefined,
): Comment & { total_replies: number } {
  const { _id, newsfeed_id, content, mentions, created_at, updated_at, parentId } = comment;
  const { total_likes, has_liked } = likeState(comment, viewer);
  const replies = comments.where((reply) => reply.parentId === _id);
  return {
    _id,
    newsfeed_id,
    content,
    mentions,
    created_at,
    total_likes,
    has_liked,
    user: author(writer(comment.memberId)),
    updated_at: updated_at ?? created_at,
    is_updated: updated_at !== undefined,
    total_replies: replies.length,
    replies: parentId ? undefined : replies.map((reply) => presentComment(reply, viewer)),
  };
}
