/*
 * Shows an amount formatted with its currency, while the area around it is given the plain value,
 * without the currency.
 */
import { type Amount, displayCurrency, formatFiatAmount } from '@/core/amounts';
import type { AnyColor } from '@/ui/base/palette';
import { CopiableArea } from '@/ui/classic/CopiableArea';
import { VText } from '@/ui/kit/VText';

interface CopiableFiatAmountProps {
  value: Amount;
  /**
   * Used twice: to format the number and, in its display form, as the word after it.
   */
  currency: string;
  bold?: boolean;
  color?: AnyColor;
  /**
   * Goes to the area, not to the text.
   */
  sm?: boolean;
  testID?: string;
}

/** An amount whose bare value can be copied. */
export const CopiableFiatAmount = ({ value, currency, bold, color, sm, testID }: CopiableFiatAmountProps) => (
  <CopiableArea noBorder fitContent sm={sm} value={value} testID={testID}>
    <VText bold={bold} color={color}>
      {`${formatFiatAmount(value, currency)} ${displayCurrency(currency)}`}
    </VText>
  </CopiableArea>
);
