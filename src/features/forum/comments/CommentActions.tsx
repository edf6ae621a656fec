/*
 * Shows the buttons that fit the reader and holds which dialog is open. Strangers get no more than
 * the answer button, readers may report what others wrote, and authors may show their proof for a
 * game on the web. Both dialogs stay in the tree and are told by a flag whether they are open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCurrentUser } from '@/core/session';
import { loadWords, translate } from '@/i18n';
import { isWeb } from '@/platform/target';
import { popupOnDemand } from '@/ui/base/popupOnDemand';
import { Button } from '@/ui/kit/Button';
import type { ForumPost } from '../posts/records';
import type { PostComment } from './records';

/**
 * The loader waits for the dialog and its words together, so the component is not handed over
 * before its texts are there.
 */
const ReportCommentDialog = popupOnDemand(async () => {
  const [{ ReportCommentDialog }] = await Promise.all([
    import('./dialogs/ReportCommentDialog'),
    loadWords('verification'),
  ]);
  return ReportCommentDialog;
});
const SharingProofDialog = popupOnDemand(async () => (await import('./dialogs/SharingProofDialog')).SharingProofDialog);

interface Props {
  /**
   * No more than these two fields are asked for, so comments and answers both fit, though they
   * hold their children differently.
   */
  comment: Pick<PostComment, 'id' | 'author'>;
  post: ForumPost;
  /** Answers are not answered themselves. */
  onReply?: () => void;
}

/** What a reader can do with a comment: answer it or report it. In a game, its author shows where they shared the post. */
export function CommentActions({ comment, post, onReply }: Props) {
  // One value for both dialogs: opening one closes the other, and undefined means that neither is
  // open.
  const [open, setOpen] = useState<'report' | 'proof'>();
  const reader = useCurrentUser()?.username;
  // False for a stranger, whose name is undefined. That is why the report button asks for a reader
  // as well.
  const isOwn = comment.author.username === reader;
  const close = () => setOpen(undefined);
  const action = (title: string, onPress: () => void) => (
    <Button type="text" size="extra-small" {...{ title, onPress }} titleProps={{ color: 'text600' }} />
  );
  return (
    <View style={styles.row}>
      {onReply && action(translate('comment_answer'), onReply)}
      {reader && !isOwn && action(translate('report'), () => setOpen('report'))}
      {isOwn && isWeb && post.is_game && action(translate('upload_sharing_proof'), () => setOpen('proof'))}
      <ReportCommentDialog isOpened={open === 'report'} closeModal={close} commentId={comment.id} />
      <SharingProofDialog isOpened={open === 'proof'} closeModal={close} postId={post.id} />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', marginLeft: 32 } });
