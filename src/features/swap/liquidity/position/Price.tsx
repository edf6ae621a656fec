import { type Amount, displayCurrency, formatUniAmount, getCoinRatePrecision } from '@/core/amounts';
import { VText } from '@/ui/kit/VText';
import { Fact } from '@/ui/shared/Facts';

interface Props {
  label: string;
  price: Amount;
  token0: string;
  token1: string;
}

/** What one `token0` costs in `token1`. */
export const Price = ({ label, price, token0, token1 }: Props) => (
  <Fact label={label}>
    <VText align="right">
      <VText bold>{formatUniAmount(price, token0, { precision: pricePrecision(token0, token1) })}</VText>
      {` ${displayCurrency(token1)}/${displayCurrency(token0)}`}
    </VText>
  </Fact>
);

export const pricePrecision = (token0: string, token1: string) =>
  getCoinRatePrecision({ sourceCoin: token0, destinationCoin: token1 });
