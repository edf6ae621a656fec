/*
 * Shows one sharing with its visible answers below it and toggles the form for a new answer. Words
 * and actions are drawn by the same two components for both levels, but answers get no onReply,
 * which keeps the discussion one level deep. A sent answer goes out as createSharing with
 * parent_id, and comes back through the store as one more entry in children.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { isShownTo } from '@/core/discussions';
import { selectCurrentUserName } from '@/core/session';
import { translate } from '@/i18n';
import { Answers } from '@/ui/shared/discussion/Answers';
import { WritingForm } from '@/ui/shared/discussion/WritingForm';
import { createSharing } from '../actions';
import type { HeldSharing } from '../slice';
import { SharingActions } from './SharingActions';
import { SharingWords } from './SharingWords';

/** A story or question, the answers to it, and the place to write one. */
export function SharingItem({ sharing }: { sharing: HeldSharing }) {
  const dispatch = useDispatch();
  const reader = useSelector(selectCurrentUserName);
  // Once it has been opened, it keeps what was typed while it is hidden.
  const [replyInput, setReplyInput] = useState<'shown' | 'hidden'>();
  // The first press goes from undefined to shown, later ones between hidden and shown. It never
  // returns to undefined, since that would unmount the form and lose its text.
  const handleClickToReply = () => setReplyInput(replyInput === 'shown' ? 'hidden' : 'shown');
  const { id, mlm_lesson_id, username, children } = sharing;
  // The order comes from replyIds; an id without a held reply is skipped. The filter depends on
  // who reads, so the answer count and the block around it do too.
  const replies = children.replyIds.flatMap(replyId => children.replies[replyId] ?? []).filter(isShownTo(reader));
  return (
    <View style={styles.item}>
      <SharingWords sharing={sharing} />
      <SharingActions sharing={sharing} onReply={handleClickToReply} />
      {(replies.length > 0 || replyInput) && (
        <Answers>
          {replies.map(reply => (
            <View key={reply.id}>
              <SharingWords sharing={reply} />
              <SharingActions sharing={reply} />
            </View>
          ))}
          {replyInput && (
            <View style={replyInput === 'hidden' && styles.hidden}>
              <WritingForm
                autoFocus
                label={translate('sharing_reply_to', { username })}
                submit={translate('submit_sharing')}
                send={(content, callback) =>
                  void dispatch(createSharing({ content, mlm_lesson_id, parent_id: id, callback }))
                }
              />
            </View>
          )}
        </Answers>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ item: { gap: 4 }, hidden: { display: 'none' } });
