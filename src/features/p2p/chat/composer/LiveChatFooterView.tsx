/*
 * Lays out the foot of a chat: a notice about the draft, the text field with its picture button,
 * the upload area and the preview of an uploaded picture. Text and pictures take separate paths:
 * the draft lives in useDraft and ends in sendMessage, while a picture goes from the upload into
 * the context and waits there until its own send button is pressed. All parts read the context, so
 * they have to be rendered below its provider, or useFooterContext throws.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { isWebAddress } from '@/platform/allowedAddress';
import { TextEntry } from '@/ui/base/field/TextEntry';
import { Icon } from '@/ui/classic/Icon';
import { VImage } from '@/ui/classic/VImage';
import { Box } from '@/ui/kit/Box';
import { Button } from '@/ui/kit/Button';
import { COLORS } from '@/ui/kit/config/colors';
import { Space } from '@/ui/kit/Space';
import { FileUpload } from '@/ui/shared/FileUpload';
import { DraftNotice } from './DraftNotice';
import { type Draft, useDraft } from './useDraft';
import { useFooterContext } from './useFooter';

/** Where the next message is written. */
export function LiveChatFooterView() {
  const { sendMessage, amongFriends } = useFooterContext();
  // Held here, above both the notice and the form, because ticking the box in the notice is what
  // lets the form send a text that looks like a contact.
  const draft = useDraft(sendMessage, amongFriends);
  return (
    <Box padding="4x" style={styles.footer}>
      <DraftNotice draft={draft} />
      <GCLiveChatFooterForm draft={draft} />
      <GCLiveChatFooterUploadDropZone />
      <LiveChatFooterUploadedImage />
    </Box>
  );
}

const GCLiveChatFooterForm = ({ draft }: { draft: Draft }) => (
  <View style={styles.form}>
    <GCLiveChatFooterMessageInput draft={draft} />
    <Space size="1x" horizontal />
    <LiveChatFooterUploadIcon />
  </View>
);

function GCLiveChatFooterMessageInput({ draft }: { draft: Draft }) {
  const { disableSendingMessage } = useFooterContext();
  const placeholder = translate(
    disableSendingMessage ? 'live_chat_disable_placeholder' : 'live_chat_enable_placeholder',
  );
  // The keyboard's send key is how text leaves this form. When the draft is blank, too long or
  // held for a contact, draft.send returns early and the text stays in the field.
  return (
    <View style={styles.input}>
      <TextEntry
        name="gc-livechat-input"
        testID="gc-livechat-input"
        inputMode="text"
        autoCorrect
        autoCapitalize="sentences"
        enterKeyHint="send"
        submitBehavior="submit" // the keyboard stays for the next message
        value={draft.text}
        placeholder={placeholder}
        accessibilityLabel={placeholder}
        disabled={disableSendingMessage}
        onChangeText={draft.setText}
        onSubmitEditing={draft.send}
      />
    </View>
  );
}

function LiveChatFooterUploadIcon() {
  const { disableUploadingImg, toggleShowHideDropZone } = useFooterContext();
  return (
    <Icon
      icon="picture"
      size={40}
      ratio={0.5}
      cover
      bgShape="circle"
      color={disableUploadingImg ? 'violet700' : 'primary'}
      bgColor={disableUploadingImg ? 'violettwo100' : 'primary-lightest'}
      accessibilityLabel={translate('chat_add_picture')}
      disabled={disableUploadingImg}
      onClick={toggleShowHideDropZone}
    />
  );
}

function GCLiveChatFooterUploadDropZone() {
  const { showDropZone, onUploadImageSuccess } = useFooterContext();
  // Already false while uploading is disabled, even if the area was opened before. A finished
  // upload closes it and the preview takes over.
  return showDropZone && <FileUpload onUploadSuccess={onUploadImageSuccess} />;
}

/** The picture as the partner will get it. Once it was sent it is seen among the messages. */
function LiveChatFooterUploadedImage() {
  const { uploadedImage, sendUploadImageAsAMessage, selectAnotherImageToUpload } = useFooterContext();
  // The context keeps the picture after it was sent, so this remembers which one went. Comparing
  // by identity hides that one and stops a second press, while the next upload is another object
  // and shows again.
  const [sentImage, setSentImage] = useState<typeof uploadedImage>();
  if (!uploadedImage || uploadedImage === sentImage) return null;
  const send = () => {
    sendUploadImageAsAMessage();
    setSentImage(uploadedImage);
  };
  // The thumbnail is drawn only if its address passes the check; the buttons to send or replace
  // the picture are there either way.
  const { attachment_thumb_url: picture, filename } = uploadedImage;
  return (
    <View style={styles.image}>
      {isWebAddress(picture) && (
        <VImage src={picture} alt={filename} width={72} height={72} borderRadius={8} hasBorder />
      )}
      <View style={styles.choice}>
        <Button size="small" title={translate('send')} onPress={send} />
        <Button
          size="small"
          type="text"
          title={translate('chat_another_picture')}
          onPress={selectAnotherImageToUpload}
        />
      </View>
    </View>
  );
}

/**
 * The radius of 22 is half the height of 44, which makes the ends of the field round; change them
 * together.
 */
const styles = StyleSheet.create({
  footer: { gap: 12 },
  form: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-start' },
  input: {
    flex: 1,
    flexDirection: 'row',
    height: 44,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: COLORS.gray500,
    borderRadius: 22,
  },
  image: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  choice: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
