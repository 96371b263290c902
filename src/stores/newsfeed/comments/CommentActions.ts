import { publicApiService } from '@/services/publicApi';
import { flipTo } from '@/stores/core/flipTo';
import { type Outcome, submit } from '@/stores/core/request';
import { makeTopic } from '@/stores/core/topic';
import type { ApiResult } from '@/types/api';
import type { Comment, CommentEdit, NewComment, NewReply } from '@/types/comment';
import type { ReportReason } from '@/types/newsfeed';
import { failureText } from '@/utils/failure';
import { showErrorToast, showFailure, showSuccessToast } from '@/utils/toast';
import type { PostCopies } from '../PostCopies';
import { toastReported } from '../social/PostActions';
import type { Comments } from './Comments';
import type { Composer } from './Composer';

const DELETED = 'Komentar berhasil dihapus';

/** Changes to comments, which keep the open list and the post's count in step. */
export class CommentActions {
  commentResponseLoading = false;

  constructor(
    private readonly comments: Comments,
    private readonly composer: Composer,
    private readonly copies: PostCopies,
  ) {
    makeTopic(this);
  }

  sendCommentMessage(postId: string, body: NewComment) {
    return this.send(
      () => publicApiService.sendCommentMessage(postId, body),
      (comment) => {
        if (comment) this.comments.add(postId, comment);
        this.handleCommentDataUpdate(postId, 1);
      },
    );
  }

  /** Goes to the comment being answered now, even if the user has picked another when the answer comes. */
  async sendCommentReplyMessage(postId: string, body: NewReply): Promise<Outcome<Comment | null>> {
    const commentId = this.composer.commentReplyDetails?._id;
    if (!commentId) return { status: 'ignored' };
    return this.send(
      () => publicApiService.sendCommentReplyMessage(postId, commentId, body),
      (reply) => {
        if (reply) this.comments.changeReplies(commentId, (replies) => [...replies, reply]);
        this.handleCommentDataUpdate(postId, 1);
      },
    );
  }

  editCommentMessage(id: string, body: CommentEdit) {
    const isReply = this.composer.commentEditDetails?.isReplyComment;
    return this.send(
      () => publicApiService[isReply ? 'editCommentReplyMessage' : 'editCommentMessage'](id, body),
      () => this.comments.change(id, { content: body.content, mentions: body.mentions, is_updated: true }),
    );
  }

  deleteCommentMessage(commentId: string, postId: string) {
    const earlier = this.comments.find(commentId);
    return this.send(
      () => publicApiService.deleteCommentMessage(commentId),
      () => {
        showSuccessToast(DELETED);
        this.composer.endModeOn(commentId);
        // Its replies go with it, and were counted too. By now the list may be another post's.
        const { replies = [] } = this.comments.find(commentId) ?? earlier ?? {};
        this.comments.changeReplies(commentId, () => []);
        this.comments.pager.remove(({ _id }) => _id === commentId);
        this.handleCommentDataUpdate(postId, -1 - replies.length);
      },
    );
  }

  deleteCommentReplyMessage(replyId: string, commentId: string) {
    const { postId } = this.comments;
    return this.send(
      () => publicApiService.deleteCommentReplyMessage(replyId),
      () => {
        showSuccessToast(DELETED);
        this.composer.endModeOn(replyId);
        this.comments.changeReplies(commentId, (replies) => replies.filter(({ _id }) => _id !== replyId));
        if (postId) this.handleCommentDataUpdate(postId, -1);
      },
    );
  }

  reportCommentMessage(id: string, body: { reported_type: ReportReason }) {
    return this.send(() => publicApiService.reportCommentMessage(id, body), toastReported);
  }

  /** A toggle. The list keeps the result, since a card that scrolls away forgets its own state. */
  likeCommentMessage(id: string, isReply = false, isWanted?: boolean) {
    const send = publicApiService[isReply ? 'likeCommentReplyMessage' : 'likeCommentMessage'];
    const like = flipTo(
      isWanted,
      () => send(id, { emoticon: 'thumb' }),
      (answer) => answer?.has_liked,
    );
    const { has_liked, total_likes = 0 } = this.comments.find(id) ?? {};
    const counted = Math.max(0, total_likes + (has_liked ? -1 : 1));
    return submit(this, { key: 'like' }, like, {
      onSuccess: ({ wasStale }) =>
        this.comments.change(id, { has_liked: !has_liked, total_likes: wasStale ? total_likes : counted }),
      onFailure: (failure) => showErrorToast(failureText(failure, failure.errorCode)),
    });
  }

  private send<Payload>(call: () => Promise<ApiResult<Payload>>, onSuccess: (payload: Payload) => void) {
    return submit<Payload, Payload, 'commentResponseLoading'>(
      this,
      { loading: 'commentResponseLoading' },
      call,
      {
        onSuccess,
        onFailure: showFailure,
      },
    );
  }

  private handleCommentDataUpdate(postId: string, difference: number) {
    this.copies.updatePost(postId, (post) => ({
      ...post,
      total_comments: Math.max(0, (post.total_comments ?? 0) + difference),
    }));
  }
}
