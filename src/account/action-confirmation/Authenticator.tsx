/*
 * Keeps the typed code in its own state and hands it to `onConfirm` once it is complete. The
 * button and the field's own submit both go through `confirm`, so the same check of length holds
 * for either.
 */
import { useState } from 'react';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { OTPInput } from '@/ui/kit/OTPInput';
import { VText } from '@/ui/kit/VText';
import { ConfirmationFrame } from './ConfirmationFrame';
import type { WayProps } from './ways';

const DIGITS = 6;

/** Confirms with a code that is typed, from the authenticator app or from our mail. */
export function Authenticator({
  title,
  isMailed,
  submitting,
  onConfirm,
  trust,
  otherWays,
}: WayProps & { isMailed: boolean }) {
  const [code, setCode] = useState('');
  const [isTried, setTried] = useState(false);
  const confirm = () => {
    // Set before the length is looked at, so that a try with "12345" shows the error instead of
    // doing nothing. It stays set: the error goes with the sixth digit and returns when one is
    // deleted.
    setTried(true);
    if (code.length === DIGITS) onConfirm(code);
  };
  return (
    <ConfirmationFrame
      title={title}
      nextStep={<Button fullWidth title={translate('button_confirm')} loading={submitting} onPress={confirm} />}
    >
      {otherWays}
      <VText color="text600">{translate(isMailed ? 'confirm_code_mailed' : 'authenticator_code_placeholder')}</VText>
      <OTPInput
        testID="otp"
        label={translate(isMailed ? 'confirm_mailed_code' : 'enter_authenticator_code')}
        error={isTried && code.length < DIGITS && translate('authenticator_code_invalid')}
        autoFocus
        disabled={submitting}
        onChange={setCode}
        onSubmit={confirm}
      />
      {trust}
    </ConfirmationFrame>
  );
}
