import { useState } from 'react';
import { View } from 'react-native';
import { getStore } from '@/core/store';
import { loadWords, translate } from '@/i18n';
import { classStyle } from '@/ui/base/classStyle';
import { popupOnDemand } from '@/ui/base/popupOnDemand';
import { Button } from '@/ui/kit/Button';

const ChatRequestDialog = popupOnDemand(async () => {
  const [{ ChatRequestDialog, chatRequestFeature }] = await Promise.all([import('./dialog'), loadWords('header')]);
  await getStore()?.addFeature(chatRequestFeature);
  return ChatRequestDialog;
});

/** Opens the form in which one asks the support team. */
export function ChatRequest() {
  const [isOpened, setOpened] = useState(false);
  return (
    <View style={classStyle('chat-request-launcher-container')}>
      <Button type="text" size="small" title={translate('contact_support')} onPress={() => setOpened(true)} />
      <ChatRequestDialog isOpened={isOpened} closeModal={() => setOpened(false)} />
    </View>
  );
}
