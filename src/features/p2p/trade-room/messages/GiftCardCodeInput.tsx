import { useState } from 'react';
import { useDebounce } from '@/core/hooks';
import { translate } from '@/i18n';
import { Input } from '@/ui/kit/Input';
import { VText } from '@/ui/kit/VText';

interface GiftCardCodeInputProps {
  /** Of the gift card. */
  type?: string | null;
  /** Told the code without the blanks around it. */
  onChange(code: string): void;
}

/** For the code of a gift card that somebody pays with. */
export function GiftCardCodeInput({ type, onChange }: GiftCardCodeInputProps) {
  const [text, setText] = useState('');
  const report = useDebounce(onChange, 0);
  if (!type) return null;
  const change = (typed: string) => {
    setText(typed);
    report(typed.trim());
  };
  return (
    <Input
      autoFocus
      size="lg"
      testID="gift-card-code"
      label={
        <>
          {`${translate('card_code')} ${type}: `}
          <VText color="text500">{translate('optional')}</VText>
        </>
      }
      value={text}
      onChangeText={change}
    />
  );
}
