/*
 * Lays out the chat of a trade: title, messages, and below them either the input or a note that
 * the chat is closed. NextMessage joins the draft to the store: typed text goes through useDraft
 * and is dispatched as a message, while an uploaded picture is put into the thread directly.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { translate, withSpace } from '@/i18n';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { DraftNotice, useDraft } from '../../chat/composer';
import { insertNewMessage, submitMessage } from '../actions';
import type { TradeMessage, TradeWithRole } from '../records';
import { selectTradeThread } from '../state';
import { BottomActions } from './BottomActions';
import { TradeMessages } from './TradeMessages';

/**
 * Statuses in which the input gives way to the closing note; the messages stay readable. In any
 * other status, including one added later, writing remains possible.
 */
const ENDED = ['cancelled', 'cancelled_automatically', 'released'];

/** The chat beside a trade. It fills its place, so that the newest message and the next one are in sight. */
export function TradeMessagesPanel({ tradeWithRole }: { tradeWithRole: TradeWithRole }) {
  const { trade, partner, role } = tradeWithRole;
  return (
    <View testID="trade-messages" style={styles.panel}>
      <VText
        heading={2}
        type="h6"
        style={styles.title}
      >{`${withSpace(translate('chat_with'))}${partner.username}`}</VText>
      <TradeMessages tradeRef={trade.ref} />
      {ENDED.includes(trade.status) ? (
        <VText color="text500" align="center" style={styles.closed}>
          {translate('live_chat_disable_placeholder')}
        </VText>
      ) : (
        <NextMessage tradeRef={trade.ref} isSeller={role === 'seller'} otherUser={partner.username} />
      )}
    </View>
  );
}

interface NextMessageProps {
  tradeRef: string;
  isSeller: boolean;
  otherUser: string;
}

/** What the reader is about to send. */
function NextMessage({ tradeRef, isSeller, otherUser }: NextMessageProps) {
  const dispatch = useDispatch();
  // A thread without this flag counts as not sending, so the field starts out usable.
  const { sending = false } = useSelector(selectTradeThread(tradeRef));
  // Sending runs through the draft, which hands over the content; the callback adds the trade it
  // belongs to.
  const draft = useDraft(content => void dispatch(submitMessage({ trade_ref: tradeRef, content })));
  // The upload's answer is treated as a message without a check of its shape. trade_ref is written
  // after the spread, so the picture lands in this trade's thread whatever the answer holds under
  // that name.
  const showProof = (message: unknown) =>
    dispatch(insertNewMessage({ ...(message as TradeMessage), trade_ref: tradeRef }));
  return (
    <>
      <DraftNotice draft={draft} />
      <BottomActions
        tradeRef={tradeRef}
        isSeller={isSeller}
        otherUser={otherUser}
        messageContent={draft.text}
        onContentChange={draft.setText}
        onSendMessage={draft.send}
        handleDocumentUploaded={showProof}
        sending={sending}
        isHeld={draft.isHeld}
      />
    </>
  );
}

/**
 * The panel takes the height its parent gives it, and overflow cuts the children off at the
 * rounded corners.
 */
const styles = StyleSheet.create({
  panel: { flex: 1, borderRadius: 4, overflow: 'hidden', backgroundColor: COLORS.white },
  title: { padding: 16, borderBottomWidth: 1, borderBottomColor: COLORS.gray200 },
  closed: { padding: 16, borderTopWidth: 1, borderTopColor: COLORS.gray200 },
});
