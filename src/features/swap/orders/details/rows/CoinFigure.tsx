/*
 * Draws an amount in bold with its coin's display name behind it, and a tilde in front where the
 * amount is a guess and not yet a fact.
 */
import { type Amount, displayCurrency, formatUniAmount } from '@/core/amounts';
import { VText } from '@/ui/kit/VText';

interface Props {
  amount: Amount | null | undefined;
  coin: string;
  isEstimate?: boolean;
}

/** "~ 0.070348 ETH", without the zeros at its end. */
export const CoinFigure = ({ amount, coin, isEstimate }: Props) => (
  <VText align="right">
    <VText bold>
      {isEstimate && '~ '}
      {formatUniAmount(amount, coin, { stripInsignificantZeros: true, recalculatePrecicionIfZero: true })}
    </VText>
    {` ${displayCurrency(coin)}`}
  </VText>
);
