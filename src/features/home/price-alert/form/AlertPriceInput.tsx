/*
 * Draws the field for the price at which to alert, with the unit, the hint and the allowed
 * decimals taken from the chosen pair.
 */
import { useSelector } from 'react-redux';
import { getDisplayPairCurrency, toUpperCase } from '@/core/amounts';
import { CURRENCY_PRECISION } from '@/core/env/globals';
import { CoinAmount } from '@/features/wallet/dashboard/amount-input';
import { translate, withColon } from '@/i18n';
import { priceText } from '../priceText';
import { selectFiatRate, selectSelectedCoin, selectSelectedFiat } from '../slice';

/**
 * The name must stay the key in PriceAlertValues that the submit button reads and empties. The
 * current price is only a placeholder: until something is typed the value is empty.
 */
export function AlertPriceInput() {
  const coin = useSelector(selectSelectedCoin);
  const fiat = useSelector(selectSelectedFiat);
  const rate = useSelector(selectFiatRate);
  return (
    <CoinAmount
      name="fiat_amount"
      size="lg"
      autoFocus
      inputTestID="alert-price-input"
      label={withColon(translate('alert_price'))}
      unit={getDisplayPairCurrency(coin, fiat)}
      placeholder={priceText(rate, fiat, { unitFormat: 'none' })}
      maxPrecisions={CURRENCY_PRECISION[toUpperCase(fiat)]}
    />
  );
}
