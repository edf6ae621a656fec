/*
 * Lays out the chat of one trade as a column of head, messages and footer. The head gets the
 * status and the seconds to the deadline, the messages need only the trade's ref, and the footer
 * turns what is written into a submitMessage action for the same ref. Nothing is loaded or
 * subscribed to here, so whoever shows the view has to see to that.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { translate } from '@/i18n';
import { Icon } from '@/ui/components/Icon';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { submitMessage } from '../../trade-room/actions';
import { TradeMessages } from '../../trade-room/messages';
import { LiveChatFooterContext, LiveChatFooterView, useFooter } from '../chat/composer';
import { GCLiveChatHeaderSubTitle } from './GCLiveChatHeaderSubTitle';

interface GCLiveChatViewProps {
  tradeRef: string;
  /** The partner. */
  to: string;
  tradeStatus: string;
  secondsToDeadline: number;
  disableUploadingImg: boolean;
  disableSendingMsg: boolean;
  /**
   * Left out, the head has no close icon.
   */
  onClose?(): void;
}

/** A chat that fills its place: its head above, the place to write below, and what was said between them. */
export const GCLiveChatView = ({
  tradeRef,
  to,
  tradeStatus,
  secondsToDeadline,
  disableUploadingImg,
  disableSendingMsg,
  onClose,
}: GCLiveChatViewProps) => (
  <View testID="trade-chat" style={styles.chat}>
    <View style={styles.head}>
      <View style={styles.names}>
        <VText type="l1" color="text700" bold numberOfLines={1}>
          {`${translate('chat_with')} ${to}`}
        </VText>
        <GCLiveChatHeaderSubTitle tradeStatus={tradeStatus} secondsToDeadline={secondsToDeadline} />
      </View>
      {onClose && (
        <Icon icon="close" size={24} color="text900" accessibilityLabel={translate('close')} onClick={onClose} />
      )}
    </View>
    <TradeMessages tradeRef={tradeRef} />
    <GCLiveChatFooter
      tradeRef={tradeRef}
      disableSendingMsg={disableSendingMsg}
      disableUploadingImg={disableUploadingImg}
    />
  </View>
);

type FooterProps = Pick<GCLiveChatViewProps, 'tradeRef' | 'disableSendingMsg' | 'disableUploadingImg'>;

/** The place to write in the chat of a trade. */
function GCLiveChatFooter({ tradeRef, disableSendingMsg, disableUploadingImg }: FooterProps) {
  const dispatch = useDispatch();
  // The footer's view takes no props: what useFooter returns reaches it through the context, so it
  // has to stay inside that provider.
  const footer = useFooter({
    // The ref is spread in last, so it wins over a field of the same name in what was written.
    submit: written => void dispatch(submitMessage({ ...written, trade_ref: tradeRef })),
    disableSendingMessage: disableSendingMsg,
    disableUploadingImg,
  });
  return (
    <View style={styles.foot}>
      <LiveChatFooterContext value={footer}>
        <LiveChatFooterView />
      </LiveChatFooterContext>
    </View>
  );
}

/**
 * The names take the width that the close icon leaves, so a long partner name is cut to its one
 * line instead of pushing the icon out.
 */
const styles = StyleSheet.create({
  chat: { flex: 1, backgroundColor: COLORS.white },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderBottomColor: COLORS.gray200,
  },
  names: { flex: 1 },
  foot: { borderTopWidth: 1, borderTopColor: COLORS.gray200 },
});
