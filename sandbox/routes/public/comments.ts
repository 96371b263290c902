/*
 * Serves the comments under a newsfeed post and their replies, kept together in one table where a
 * reply differs from a comment by having a parentId. Changes pass through commentOf, which checks
 * the kind, and edits and removals also through ownComment, which checks the author. New and
 * edited texts share the check in written.
 */
import type { CommentPage, NewComment } from '@/types/comment';
import { comments, commentsOn, presentComment } from '../../data/community/comments';
import { toggleLike } from '../../data/community/likes';
import { postOf } from '../../data/community/posts';
import { fileReport } from '../../data/community/reports';
import { found, json, refuse } from '../../kit/answers';
import type { Call, Routes } from '../../kit/call';
import { list } from '../../kit/list';
import { newId } from '../../kit/random';
import { now } from '../../kit/time';

type Kind = 'Comment' | 'Reply';

function commentOf(call: Call, kind?: Kind) {
  const comment = comments.find(({ _id }) => _id === call.param('commentId'));
  // A row with a parentId asked for as 'Comment' counts as not found, so the reply paths and
  // comment paths cannot reach each other's rows. Without a kind, as for reports, either will do.
  const isOtherKind = kind && kind !== (comment?.parentId ? 'Reply' : 'Comment');
  return found(isOtherKind ? undefined : comment, kind ?? 'Comment');
}

function ownComment(call: Call, kind: Kind) {
  const comment = commentOf(call, kind);
  return comment.memberId === call.member._id
    ? comment
    : refuse(403, 'FORBIDDEN', 'This is not your comment');
}

function written(call: Call) {
  const { content = '', mentions = [] } = call.body<NewComment>();
  // Trimming serves the test alone: a text of blanks is refused, but an accepted one keeps its
  // outer spaces.
  return content.trim() ? { content, mentions } : refuse(400, 'MISSING_PARAMETER', 'A comment needs a text');
}

function send(call: Call, parentId?: string) {
  const { _id: newsfeed_id, market } = postOf(call);
  const comment = {
    _id: newId(),
    newsfeed_id,
    market,
    parentId,
    memberId: call.member._id,
    created_at: now(),
  };
  // written runs before add, so a refused text stores nothing.
  return presentComment(comments.add({ ...comment, ...written(call) }), call.member);
}

/**
 * The arguments are evaluated before Object.assign writes, so ownership and text are settled
 * first. A body without mentions clears the earlier ones.
 */
const edit = (kind: Kind) => (call: Call) =>
  presentComment(Object.assign(ownComment(call, kind), written(call), { updated_at: now() }), call.member);

const remove = (kind: Kind) => (call: Call) => {
  const { _id } = ownComment(call, kind);
  // Replies go with their comment, or they would point at a missing parent.
  comments.remove((comment) => comment._id === _id || comment.parentId === _id);
};

const like = (kind: Kind) => (call: Call) => ({ has_liked: toggleLike(commentOf(call, kind), call.member) });

export const routes: Routes = {
  'GET /newsfeed/:id/comments': (call) => {
    const topLevel = commentsOn(postOf(call)).filter(({ parentId }) => !parentId);
    const data = list(
      topLevel.map((comment) => presentComment(comment, call.viewer)),
      call,
    );
    // Two listed comments with 3 and 0 replies give (1 + 3) + (1 + 0) = 5.
    const total_comments = data.reduce((sum, { total_replies }) => sum + 1 + total_replies, 0);
    return json({ success: true, data, total_comments } satisfies CommentPage);
  },

  'POST /newsfeed/:id/comments': (call) => send(call),
  'POST /newsfeed/:id/comments/:commentId/replies': (call) => send(call, commentOf(call, 'Comment')._id),

  'PUT /comments/:commentId': edit('Comment'),
  'PUT /comments/:commentId/reply': edit('Reply'),

  'DELETE /comments/:commentId': remove('Comment'),
  'DELETE /comments/:commentId/reply': remove('Reply'),

  'POST /newsfeed/comment/:commentId/likes': like('Comment'),
  'POST /newsfeed/comment/reply/:commentId/likes': like('Reply'),

  'POST /comment/:commentId/report': (call) => fileReport(call.member, commentOf(call)),
};
