/*
 * Shows the price an order waits for as a bold number, cut to the precision its caller passes in,
 * with the unit after it in plain weight.
 */
import { type Amount, displayCurrency, formatCoinAmount } from '@/core/amounts';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { ItemField } from './ItemField';

interface Props {
  limitPrice: Amount;
  counterCoin: string;
  baseCoin: string;
  coinPricePrecision: number;
}

/**
 * The counter coin is named first: with usdt as counter and btc as base the unit reads USDT/BTC.
 */
export const LimitPriceField = ({ limitPrice, counterCoin, baseCoin, coinPricePrecision }: Props) => (
  <ItemField label={translate('order_type_your_price')}>
    <VText type="l4">
      <VText bold>{formatCoinAmount(limitPrice, counterCoin, { precision: coinPricePrecision })}</VText>
      {` ${displayCurrency(counterCoin)}/${displayCurrency(baseCoin)}`}
    </VText>
  </ItemField>
);
