/*
 * Lays out the form for a typed code. The code entry holds the field and passes the code to
 * onConfirm when the button calls send. The frame, the trust switch and the other ways are handed
 * in ready-made, and isMailed changes only the wording.
 */
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { OTPInput } from '@/ui/kit/OTPInput';
import { VText } from '@/ui/kit/VText';
import { useCodeEntry } from '../code-entry';
import type { WayProps } from './ways';

/** Confirms with a code that is typed, from the authenticator app or from our mail. */
export function Authenticator({
  Frame,
  title,
  isMailed,
  submitting,
  refusal,
  onConfirm,
  trust,
  otherWays,
  cancel,
}: WayProps & { isMailed: boolean }) {
  // The field brings its own error, which is shown in preference to the refusal of the last try.
  const { send, field } = useCodeEntry(onConfirm);
  return (
    <Frame
      title={title}
      cancel={cancel}
      nextStep={<Button fullWidth title={translate('button_confirm')} loading={submitting} onPress={send} />}
    >
      {otherWays}
      <VText color="text600">{translate(isMailed ? 'confirm_code_mailed' : 'authenticator_code_placeholder')}</VText>
      <OTPInput
        testID="otp"
        label={translate(isMailed ? 'confirm_mailed_code' : 'enter_authenticator_code')}
        autoFocus
        disabled={submitting}
        {...field}
        error={field.error || refusal}
      />
      {trust}
    </Frame>
  );
}
