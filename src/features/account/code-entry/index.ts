/** Typing the six digits that allow something. */
import { useState } from 'react';
import { translate } from '@/i18n';

const DIGITS = 6;

/** What ties an `OTPInput` to the button beside it. `send` hands the code on, or says that digits are missing. */
export function useCodeEntry(onSend?: (code: string) => void) {
  const [code, setCode] = useState('');
  const [isTried, setTried] = useState(false);
  const isWhole = code.length === DIGITS;
  const send = () => {
    setTried(true);
    if (isWhole) onSend?.(code);
  };
  const error = isTried && !isWhole && translate('authenticator_code_invalid');
  return { code, isWhole, send, field: { onChange: setCode, onSubmit: send, error } };
}
