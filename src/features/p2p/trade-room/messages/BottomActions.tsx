import { StyleSheet } from 'react-native';
import { translate } from '@/i18n';
import { browserPage } from '@/platform/browserPage';
import { FieldBox } from '@/ui/base/field/FieldBox';
import { TextEntry } from '@/ui/base/field/TextEntry';
import { Icon } from '@/ui/classic/Icon';
import { Box } from '@/ui/kit/Box';
import { Space } from '@/ui/kit/Space';
import { UploadDocumentWithPreview } from '../document-upload';
import { pictureOfSeller, proofOf } from './proof';

interface BottomActionsProps {
  tradeRef: string;
  otherUser: string;
  isSeller: boolean;
  messageContent: string;
  onContentChange(text: string): void;
  onSendMessage(): void;
  handleDocumentUploaded(answer: unknown): void;
  sending: boolean;
  /** Its writer first has to look at the message once more. */
  isHeld: boolean;
}

/** Under the messages: a picture, the next message, and the way to send it. */
export const BottomActions = ({
  tradeRef,
  isSeller,
  otherUser,
  messageContent,
  onContentChange,
  onSendMessage,
  handleDocumentUploaded,
  sending,
  isHeld,
}: BottomActionsProps) => (
  <Box backgroundColor="white" borderColor="gray200" borderWidth={1} padding="3x" squareCorner style={styles.row}>
    <UploadDocumentWithPreview
      {...(isSeller ? pictureOfSeller(tradeRef) : proofOf(tradeRef))}
      buttonCaption={isSeller ? 'chat_add_picture' : 'upload_proof'}
      icon="paperclip"
      onDocumentUploaded={handleDocumentUploaded}
    />
    <Space size="3x" horizontal />
    <FieldBox height={LINES * 24} isDisabled={sending} style={styles.input}>
      <TextEntry
        name={FIELD}
        testID="trade-message"
        multiline
        numberOfLines={LINES}
        value={messageContent}
        placeholder={translate('message_send_message_to_s', { user: otherUser })}
        accessibilityLabel={translate('message_send_message_to_s', { user: otherUser })}
        onChangeText={onContentChange}
        onKeyPress={event => {
          if (!isSendKey(event.nativeEvent)) return;
          event.preventDefault(); // else a new line begins
          onSendMessage();
        }}
        readOnly={sending} // a field that is off would lose the cursor
      />
    </FieldBox>
    <Space size="2x" horizontal />
    <Icon
      icon="send"
      size={25}
      color="black"
      accessibilityLabel={translate('send')}
      disabled={sending || isHeld}
      onClick={() => {
        onSendMessage();
        browserPage.focus(FIELD); // the next message begins where this one did
      }}
    />
  </Box>
);

/** Enter sends and Shift+Enter begins a line. While a word is being put together, Enter belongs to the keyboard. */
const isSendKey = ({ key, shiftKey, isComposing }: { key: string; shiftKey?: boolean; isComposing?: boolean }) =>
  key === 'Enter' && !shiftKey && !isComposing;

const FIELD = 'trade_message';
const LINES = 4;
const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' }, input: { flex: 1 } });
