/*
 * Lays out a trade's chat from plain props and works out nothing about the trade itself. Status,
 * words and seconds go on to the header line, the two disable flags to the footer, and the trade's
 * ref to the message list. What the reader writes leaves through submitMessage, with that same ref
 * attached.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { translate, withSpace } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { Icon } from '@/ui/classic/Icon';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { ChatFooter } from '../../chat/composer';
import { submitMessage } from '../actions';
import { ShieldLine } from '../buyer/ShieldLine';
import { TradeMessages } from '../messages';
import { GCLiveChatHeaderSubTitle } from './GCLiveChatHeaderSubTitle';

interface GCLiveChatViewProps {
  tradeRef: string;
  /** The partner, whom the phone's header names. */
  to: string;
  tradeStatus: string;
  /**
   * When empty, the header falls back to general words chosen by tradeStatus.
   */
  statusText: string;
  /**
   * In seconds; the header turns them into milliseconds. Undefined means no countdown, while 0
   * still draws one that has run out.
   */
  secondsToDeadline?: number;
  disableUploadingImg: boolean;
  /**
   * Separate from the picture flag: a trade can refuse pictures and still take words.
   */
  disableSendingMsg: boolean;
  /** The reader looks for where to pay: whatever account is named here, it is the wrong place. */
  isPaying: boolean;
  /**
   * Without it no closing icon is drawn, so a screen that has its own way back leaves it out.
   */
  onClose?(): void;
}

/** A chat that fills its place: its head above, the place to write below, and what was said between them. */
export function GCLiveChatView({
  tradeRef,
  to,
  tradeStatus,
  statusText,
  secondsToDeadline,
  disableUploadingImg,
  disableSendingMsg,
  isPaying,
  onClose,
}: GCLiveChatViewProps) {
  // In submit below, trade_ref stands after the spread, so the ref of this chat wins over a
  // trade_ref in what was written.
  const dispatch = useDispatch();
  return (
    <View testID="trade-chat" style={styles.chat}>
      <View style={styles.head}>
        <View style={styles.names}>
          {!isNativeApp && (
            <VText type="l1" color="text700" bold numberOfLines={1}>
              {`${withSpace(translate('chat_with'))}${to}`}
            </VText>
          )}
          <GCLiveChatHeaderSubTitle {...{ tradeStatus, statusText, secondsToDeadline }} />
        </View>
        {onClose && (
          <Icon icon="close" size={24} color="text900" accessibilityLabel={translate('close')} onClick={onClose} />
        )}
      </View>
      {isPaying && (
        <View style={styles.safety}>
          <ShieldLine>{translate('trade_only_this_account')}</ShieldLine>
        </View>
      )}
      <TradeMessages tradeRef={tradeRef} />
      <ChatFooter
        submit={written => dispatch(submitMessage({ ...written, trade_ref: tradeRef }))}
        disableSendingMessage={disableSendingMsg}
        disableUploadingImg={disableUploadingImg}
      />
    </View>
  );
}

/**
 * The chat takes all the height it is given, and names takes the width that the closing icon
 * leaves.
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
  safety: { paddingHorizontal: 16, paddingVertical: 12, backgroundColor: COLORS.violet40 },
});
