/*
 * Splits an amount into number and unit, each styled by itself but nested in one text so that they
 * flow in a line with a blank between.
 */
import type { Amount } from '@/core/amounts';
import { type NumberTextOptions, uniAmountParts } from '@/core/amounts/amountText';
import type { AnyColor } from '../base/palette';
import { PlainText } from '../classic/PlainText';

/**
 * The inherited options shape the number and are handed on whole to `uniAmountParts`.
 */
interface RichAmountProps extends NumberTextOptions {
  amount: Amount | null | undefined;
  currency: string;
  amountBold?: boolean;
  amountColor?: AnyColor;
  currencyColor?: AnyColor;
}

/** An amount inside a text, whose number and unit look different. */
export function RichAmount({ amount, currency, amountBold, amountColor, currencyColor, ...options }: RichAmountProps) {
  // Without a unit the second text stays in place, but empty.
  const { number, unit = '' } = uniAmountParts(amount, currency, options);
  return (
    <PlainText>
      <PlainText testID="amount" color={amountColor} bold={amountBold}>
        {number}
      </PlainText>{' '}
      <PlainText testID="currency" color={currencyColor}>
        {unit}
      </PlainText>
    </PlainText>
  );
}
