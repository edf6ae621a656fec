import { Button } from '@/ui/kit/Button';
import { TextareaInput } from '../../classic/TextareaInput';
import { VerticalLayout } from '../../classic/VerticalLayout';
import { type SendText, useTextToSend } from './useTextToSend';

interface Props {
  label: string;
  /** What the button says. */
  submit: string;
  /** Where somebody has asked for the form. */
  autoFocus?: boolean;
  send: SendText;
}

/** Where a comment or an answer is written. */
export function WritingForm({ label, submit, autoFocus, send }: Props) {
  const field = useTextToSend(send);
  return (
    <VerticalLayout itemSpacing="sm">
      <TextareaInput
        label={label}
        autoFocus={autoFocus}
        value={field.text}
        disabled={field.isSending}
        onChange={({ nativeEvent }) => field.setText(nativeEvent.text)}
      />
      <Button
        size="small"
        align="right"
        title={submit}
        disabled={!field.content}
        loading={field.isSending}
        onPress={field.submit}
      />
    </VerticalLayout>
  );
}
