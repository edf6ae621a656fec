/*
 * Draws the support link and keeps whether its dialog is open. The dialog's code, words and store
 * feature are fetched on demand, so the header does not carry them from the start.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { getStore } from '@/core/store';
import { loadWords, translate } from '@/i18n';
import { classStyle } from '@/ui/base/classStyle';
import { popupOnDemand } from '@/ui/base/popupOnDemand';
import { VText } from '@/ui/kit/VText';

/**
 * Code and words load side by side, and the dialog is handed over only when both are there, so it
 * does not draw without its texts.
 */
const ChatRequestDialog = popupOnDemand(async () => {
  const [{ ChatRequestDialog, chatRequestFeature }] = await Promise.all([
    import('./dialog'),
    loadWords('navigationHeader'),
  ]);
  // Awaited before the component is returned, because the dialog reads the chatRequest slice in
  // its first draw. Without a store this step is skipped.
  await getStore()?.addFeature(chatRequestFeature);
  return ChatRequestDialog;
});

/** Opens the form in which one asks the support team. */
export function ChatRequest() {
  const [isOpened, setOpened] = useState(false);
  return (
    <View style={classStyle('chat-request-launcher-container')}>
      <Pressable
        role="button"
        onPress={() => setOpened(true)}
        style={[styles.target, classStyle('chat-request-launcher')]}
      >
        <VText color="text500">{translate('contact_support_title')}</VText>
      </Pressable>
      <ChatRequestDialog isOpened={isOpened} closeModal={() => setOpened(false)} />
    </View>
  );
}

const styles = StyleSheet.create({ target: { minHeight: 44, justifyContent: 'center' } });
