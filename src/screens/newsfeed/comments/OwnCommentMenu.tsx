import { useState } from 'react';
import { ConfirmDialog, ContentActionPopover } from '@/components';
import { useStores } from '@/stores/useStores';
import type { Comment } from '@/types/comment';

export interface CommentProps {
  data: Comment;
  /** The thread's top-level comment, which is `data` itself unless that is a reply. */
  parentCommentData: Comment;
  /** A delete has ended, well or not. */
  onActionSuccess: () => void;
}

export function OwnCommentMenu({ data, parentCommentData: parent, onActionSuccess }: CommentProps) {
  const { newsfeedStore } = useStores();
  const { comments, commentActions } = newsfeedStore;
  const [isConfirming, setConfirming] = useState(false);
  const isReply = data._id !== parent._id;

  const edit = () =>
    newsfeedStore.composer.setCommentEditDetails(
      isReply ? { parentId: parent._id, data, isReplyComment: true } : { data },
    );

  async function remove() {
    setConfirming(false);
    await (isReply
      ? commentActions.deleteCommentReplyMessage(data._id, parent._id)
      : commentActions.deleteCommentMessage(data._id, data.newsfeed_id ?? comments.postId ?? ''));
    onActionSuccess();
  }

  return (
    <>
      <ContentActionPopover
        editLabel="Edit Comment"
        deletelabel="Delete Comment"
        showEdit={!data.is_updated}
        onEdit={edit}
        onDelete={() => setConfirming(true)}
      />
      {isConfirming && (
        // The filled button, which is the dialog's second, is the one that deletes.
        <ConfirmDialog
          isActionFilled
          title="delete comment"
          message="Apakah kamu yakin ingin menghapus komentar ini?"
          actionLabel="DELETE"
          onAction={remove}
          dismissLabel="CANCEL"
          onDismiss={() => setConfirming(false)}
        />
      )}
    </>
  );
}
