/*
 * Shows the form's margin as per cent and stores it as a factor, keeping the typed text apart from
 * the stored number.
 */
import { useState } from 'react';
import { divide, multiply } from '@/core/amounts';
import { translate } from '@/i18n';
import { NumberFormatInput } from '@/ui/shared/NumberFormatInput';
import { useOfferField } from './useOfferField';

/** How an offer's price relates to the market's: people read and type it in per cent. */
export function MarginInput() {
  const { value, error, setValue, leave, submit } = useOfferField('margin');
  // A margin of 1.02 begins as 102, and a missing one or 0 as 100. The form's value is read only
  // for this first text.
  const [typed, setTyped] = useState(String(multiply(value || 1, 100)));
  return (
    <NumberFormatInput
      name="margin"
      testID="margin"
      size="lg"
      label={translate('offer_margin')}
      value={typed}
      maxPrecision={3}
      right="%"
      error={error}
      onChangeText={text => {
        setTyped(text);
        // Typed 98.5 is stored as 0.985, and an emptied field as 0.
        setValue(divide(text || 0, 100));
      }}
      onBlur={leave}
      onSubmitEditing={submit}
    />
  );
}
