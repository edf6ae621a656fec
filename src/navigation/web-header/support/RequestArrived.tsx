/*
 * Shows the outcome held in the slice and leaves both ways out to its caller: closing and writing
 * another message are callbacks, and nothing is dispatched here. The notice is drawn only while
 * the slice holds one, so after `closeMessage` the two buttons stand alone.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { useModalSide } from '@/ui/base/modal/useModalSide';
import { Message } from '@/ui/classic/Message';
import { Button } from '@/ui/kit/Button';
import { chatRequest } from './slice';

/** The support team has the message. It says so until somebody wants to write another one. */
export function RequestArrived({ onClose, onAnother }: { onClose: () => void; onAnother: () => void }) {
  const { message } = useSelector(chatRequest.select);
  return (
    <View role="status" style={[styles.outcome, { padding: useModalSide(), paddingTop: 8 }]}>
      {message && <Message type={message.type} message={message.content} textSize={16} />}
      <Button fullWidth title={translate('close')} onPress={onClose} />
      <Button type="text" title={translate('chat_request_another')} onPress={onAnother} />
    </View>
  );
}

const styles = StyleSheet.create({ outcome: { gap: 16 } });
