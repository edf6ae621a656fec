import { type Amount, divide, formatFixedNumber, formatUniAmount, multiply, subtract } from '@/core/amounts';
import { inPercent } from '@/i18n';
import { VText } from '@/ui/kit/VText';

interface Props {
  /** The coin that the price is named in. */
  token1: string;
  currentPrice: Amount;
  openPrice: Amount;
  coinPricePrecision: number;
}

/** How far a price has come: "-5.00 (-5.00%)". Where it began with nothing, there is no share to tell. */
export function PriceChangedInfo({ token1, currentPrice, openPrice, coinPricePrecision }: Props) {
  const change = subtract(currentPrice, openPrice);
  const share = Number(openPrice) > 0 && formatFixedNumber(divide(multiply(change, 100), openPrice));
  return (
    <VText testID="price-changed" color={change < 0 ? 'danger' : 'success'}>
      {formatUniAmount(change, token1, { precision: coinPricePrecision })}
      {share && ` (${inPercent(share)})`}
    </VText>
  );
}
