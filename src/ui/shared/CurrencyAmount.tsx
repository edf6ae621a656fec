import { type AmountOptions, formatUniAmount } from '@/core/amounts';
import type { PressHandler } from '../base/props';
import { Badge } from '../classic/Badge';

export interface CurrencyAmountProps
  extends Pick<AmountOptions, 'maxPrecision' | 'unitFormat' | 'showDash' | 'stripInsignificantZeros'> {
  amount: number | string;
  coinCurrency: string;
  onClick?: PressHandler;
}

/** An amount with a touch of its coin's colour; it can be pressed, as to fill it in somewhere. */
export const CurrencyAmount = ({
  amount,
  coinCurrency,
  maxPrecision,
  unitFormat = 'unit',
  showDash = false,
  stripInsignificantZeros = false,
  onClick,
}: CurrencyAmountProps) => (
  <Badge
    isLight
    variant={coinCurrency === 'btc' ? 'primary' : coinCurrency}
    value={formatUniAmount(amount, coinCurrency, { maxPrecision, unitFormat, showDash, stripInsignificantZeros })}
    onClick={onClick}
  />
);
