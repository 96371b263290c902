import { publicApiService } from '@/services/publicApi';
import { request } from '@/stores/core/request';
import { revokeTickets } from '@/stores/core/tickets';
import { makeTopic } from '@/stores/core/topic';
import type { Comment } from '@/types/comment';
import type { ListedUser } from '@/types/communityUser';

export interface CommentEditDetails {
  data: Comment;
  isReplyComment?: boolean;
  /** The `_id` of a reply's top-level comment. */
  parentId?: string;
}

/** The comment being edited, or the one being answered. */
export type ComposerMode = CommentEditDetails | Comment | null;

/** The comment box: whether it answers or edits a comment, and whom it offers for a mention. */
export class Composer {
  /** Always a top-level comment: answering a reply answers the comment it hangs under. */
  commentReplyDetails: Comment | null = null;
  commentEditDetails: CommentEditDetails | null = null;
  getUserSuggestionsLoading = false;
  userSuggestionsResponse: ListedUser[] | null = null;

  constructor() {
    makeTopic(this);
  }

  get mode(): ComposerMode {
    return this.commentEditDetails ?? this.commentReplyDetails;
  }

  endMode() {
    this.clearCommentReplyDetails();
    this.clearCommentEditDetails();
  }

  /** A deleted comment can no longer be answered or edited, nor can its replies. */
  endModeOn(deletedId: string) {
    const { commentReplyDetails: answered, commentEditDetails: edited } = this;
    if ([answered?._id, edited?.data._id, edited?.parentId].includes(deletedId)) this.endMode();
  }

  setCommentReplyDetails(comment: Comment) {
    this.commentEditDetails = null;
    this.commentReplyDetails = comment;
  }

  clearCommentReplyDetails() {
    this.commentReplyDetails = null;
  }

  setCommentEditDetails(details: CommentEditDetails) {
    this.commentReplyDetails = null;
    this.commentEditDetails = details;
  }

  clearCommentEditDetails() {
    this.commentEditDetails = null;
  }

  async getUserSuggestions(keyword: string) {
    if (!keyword) return this.clearUserSuggestions();
    await request(
      this,
      { loading: 'getUserSuggestionsLoading', response: 'userSuggestionsResponse' },
      () => publicApiService.searchUser({ keyword, skip: 0, limit: 5 }),
      { about: keyword, keepWhileLoading: true },
    );
  }

  clearUserSuggestions() {
    revokeTickets(this);
    this.getUserSuggestionsLoading = false;
    this.userSuggestionsResponse = null;
  }
}
