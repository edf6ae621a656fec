/*
 * Draws the three inputs, the notice and the send button for a form object that the caller owns,
 * so what was typed lives with the caller and not here. Values and faults come from Formik; the
 * loading button and the notice come from the slice, which follows the request after a submit.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { useModalSide } from '@/ui/base/modal/useModalSide';
import { Message } from '@/ui/classic/Message';
import { Body } from '@/ui/kit/Body';
import { Button } from '@/ui/kit/Button';
import { Input, type InputProps } from '@/ui/kit/Input';
import type { ChatRequestRecord } from './records';
import { chatRequest } from './slice';
import type { ChatRequestValues } from './useChatRequest';

/** Asks who writes, where the answer goes, and what it is about. */
export function ChatRequestForm({ form }: { form: ChatRequestValues }) {
  const { submitting, message } = useSelector(chatRequest.select);
  const side = useModalSide();
  // One key of the record picks the id, value, fault and handlers of an input, so they can't get
  // mixed up. A fault shows only once its field is touched: by leaving it, or by a submit, which
  // in Formik touches them all.
  const field = (name: keyof ChatRequestRecord): InputProps => ({
    id: `chat-request-${name}`,
    value: form.values[name],
    error: form.touched[name] && form.errors[name],
    onChangeText: text => void form.setFieldValue(name, text),
    onBlur: () => void form.setFieldTouched(name),
  });
  return (
    <Body scroll style={{ padding: side, paddingTop: 8 }}>
      <View style={styles.form}>
        <Input label={translate('chat_request_name')} autoComplete="name" {...field('name')} />
        <Input label={translate('chat_request_email')} autoComplete="email" inputMode="email" {...field('email')} />
        <Input label={translate('chat_request_content')} multiline numberOfLines={5} {...field('content')} />
        {message && (
          <View role="alert">
            <Message type={message.type} message={message.content} />
          </View>
        )}
        <Button fullWidth title={translate('ui_send')} loading={submitting} onPress={() => void form.submitForm()} />
      </View>
    </Body>
  );
}

const styles = StyleSheet.create({ form: { gap: 16 } });
