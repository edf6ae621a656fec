/*
 * Draws the inside of a message: the support mark and the name where prefs ask for them, then a
 * picture or a text bubble, then the time. An attachment wins over text, so the content of such a
 * message is not shown. OWN and SYSTEM are recognised by identity, so a copy of either would lose
 * its alignment or its mark. MessageBox also serves OutgoingItem, which passes it plain text only.
 */
import { StyleSheet, View } from 'react-native';
import { parseMoment } from '@/core/dates';
import { isOwnAddress } from '@/core/env/ownAddress';
import { translate } from '@/i18n';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { HtmlView } from '@/ui/classic/HtmlView';
import { useConfigColors } from '@/ui/kit/config/ConfigProvider';
import { COLORS } from '@/ui/kit/config/colors';
import { getHexColor } from '@/ui/kit/config/getHexColor';
import { Space } from '@/ui/kit/Space';
import { VText } from '@/ui/kit/VText';
import type { TradeMessage } from '../../trade-room/records';
import { type MessagePrefs, OWN, SYSTEM } from './prefs';
import { SimpleLoadingImage } from './SimpleLoadingImage';
import { SupportMark } from './SupportMark';
import { TextWithLinks } from './TextWithLinks';

interface MessageContentProps {
  prefs: MessagePrefs;
  message: TradeMessage;
}

/** Who wrote it, what, and when. */
export const MessageContent = withComponentMemo(({ prefs, message }: MessageContentProps) => {
  const { attachment, attachment_thumb_url, content, content_html } = message;
  // The thumbnail's address is passed on only if isOwnAddress accepts it. Otherwise
  // SimpleLoadingImage gets no src and draws nothing, and the name and the time stand without a
  // picture.
  return (
    <View style={[attachment ? styles.picture : styles.text, prefs === OWN && styles.own]}>
      {prefs === SYSTEM && <SupportMark />}
      {prefs.showUserName && <UserName value={message.sender_name} isAuto={message.maker_auto_reply_message} />}
      {attachment ? (
        <SimpleLoadingImage
          src={isOwnAddress(attachment_thumb_url) ? attachment_thumb_url : undefined}
          testID="chat-image-item"
        />
      ) : (
        <MessageBox bgColor={prefs.msgBgColor} content={content} contentHtml={content_html} />
      )}
      <Space size="1x" />
      <SentTime at={message.created_at} />
    </View>
  );
}, 'MessageContent');

/**
 * The note about an automatic reply is nested in the name's text, so both share one line, and what
 * is too long is cut instead of wrapped.
 */
const UserName = withComponentMemo(
  ({ value, isAuto }: { value: string; isAuto?: boolean }) => (
    <>
      <VText color="text800" type="l3" numberOfLines={1}>
        {value}
        {isAuto && <VText italic>{` ${translate('chat_auto_reply')}`}</VText>}
      </VText>
      <Space size="1x" />
    </>
  ),
  'UserName',
);

/**
 * The time is on the 24-hour clock and has no date: five past nine in the evening reads 21:05. If
 * parseMoment gives nothing, the line stays empty instead of throwing.
 */
const SentTime = withComponentMemo(
  ({ at }: { at: string }) => (
    <VText color="text500" type="l5">
      {parseMoment(at)?.format('HH:mm')}
    </VText>
  ),
  'SentTime',
);

interface MessageBoxProps {
  bgColor: string;
  content?: string;
  contentHtml?: string;
}

/**
 * HTML wins when both kinds of content are given. An empty contentHtml counts as none, so the
 * plain text is drawn, and missing content becomes an empty string because TextWithLinks may split
 * what it gets.
 */
export const MessageBox = withComponentMemo(({ bgColor, content, contentHtml }: MessageBoxProps) => {
  const backgroundColor = getHexColor(useConfigColors(), bgColor);
  return (
    // The last line of HTML brings its own space.
    <View style={[styles.bubble, { backgroundColor }, Boolean(contentHtml) && { paddingBottom: 0 }]}>
      {contentHtml ? (
        <HtmlView htmlString={contentHtml} isByUsers size={14} testID="chat-message-content" />
      ) : (
        <VText color="text800" type="l3" selectable>
          <TextWithLinks text={content ?? ''} />
        </VText>
      )}
    </View>
  );
}, 'MessageBox');

/**
 * Both shapes may shrink, because a View in React Native does not do so by default and a long
 * message would push past its row. Only a picture also grows.
 */
const styles = StyleSheet.create({
  picture: { flexGrow: 1, flexShrink: 1 },
  text: { flexShrink: 1 },
  own: { alignItems: 'flex-end' },
  // A long word, such as a link, is as wide as the row and no wider.
  bubble: { padding: 16, borderRadius: 12, maxWidth: '100%', borderWidth: 1, borderColor: COLORS.gray200 },
});
