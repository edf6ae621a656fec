/*
 * Shows and takes the prices of an offer. usePrices reads the form and the exchange's rate and
 * builds a calculator anew on each render, so the two facts for taker and maker follow every
 * keystroke in the inputs. Those inputs write through AmountInput or MarginInput and never set the
 * facts themselves.
 */
import { useFormikContext } from 'formik';
import { displayCurrency, formatFiatAmount, toUpperCase } from '@/core/amounts';
import { useExchangeRateByExchange } from '@/core/market';
import { translate } from '@/i18n';
import { Fact } from '@/ui/shared/Facts';
import { OfferPriceCalculator } from '../../../offers/offer-price';
import type { OfferFormValues } from '../../records';
import { priceDecimalsOf } from '../../rules';
import { useMarketPrice } from '../../standing';
import { AmountInput } from './AmountInput';
import { MarginInput } from './MarginInput';
import { useOfferField } from './useOfferField';

/**
 * The common ground of the parts below. The field's name matters little here, since only the whole
 * set of values is taken from useOfferField.
 */
function usePrices() {
  const { values } = useOfferField('price');
  const rate = useExchangeRateByExchange(values.reference_exchange ?? '');
  const { offer_type: side, coin_currency = '', currency = '' } = values;
  // Prices are written in the offer's currency, but the coin is handed along for the format as
  // well.
  const money = (price?: number | string) =>
    formatFiatAmount(price, currency, { coinCurrency: coin_currency, unitFormat: 'unit', showDash: true });
  return {
    values,
    side,
    rate,
    coin: toUpperCase(coin_currency),
    currency,
    money,
    decimals: priceDecimalsOf(currency, coin_currency),
    calculator: new OfferPriceCalculator(values, rate),
  };
}

/** The owner's price, which stays until they change it. */
export function FixedCoinPriceInput() {
  const { values, currency, decimals, money } = usePrices();
  // The market's price is only a hint under the field; it is not put into the form from here.
  const marketPrice = useMarketPrice(values);
  return (
    <AmountInput
      name="fixed_coin_price"
      label={translate('offer_unit_price')}
      placeholder={translate('offer_enter_your_price')}
      unit={displayCurrency(currency)}
      decimalScale={decimals}
      help={marketPrice && translate('offer_market_price', { price: money(marketPrice) })}
    />
  );
}

/** A price that moves: what the owner counts for each US dollar of the coin's price, or its distance to the market's. */
export function PriceInput() {
  const { initialValues } = useFormikContext<OfferFormValues>();
  const { values, coin, currency, rate } = usePrices();
  // This asks what the offer began with, not what it holds now. Otherwise emptying the price while
  // typing could swap the input for the margin's. An offer that began with a price of 90 and a
  // margin of 1.02 gets the price, one with the margin alone gets per cent.
  if (!initialValues.price && initialValues.margin) return <MarginInput />;
  return (
    <AmountInput
      name="price"
      label={translate('offer_dollar_rate')}
      unit={displayCurrency(currency)}
      decimalScale={priceDecimalsOf(currency, 'usdt')}
      help={
        rate &&
        values.coin_currency !== 'usdt' &&
        translate('offer_dollar_rate_help', { coin, rate: formatFiatAmount(rate, 'USD') })
      }
    />
  );
}

/** However the market moves, the owner pays no more than this, or takes no less. */
export function CoinPriceInput() {
  const { side, currency, decimals } = usePrices();
  // Only one of the two limits can be typed in: a buyer's price is capped from above, a seller's
  // held from below. The same key picks the label, so both need a translation.
  const limit = side === 'buy' ? 'max_coin_price' : 'min_coin_price';
  return (
    <AmountInput
      name={limit}
      label={`${translate(`offer_${limit}`)} (${translate('optional')})`}
      unit={displayCurrency(currency)}
      decimalScale={decimals}
    />
  );
}

/** What whoever takes the offer pays or gets for one coin. */
export function TakerInput() {
  // The taker's figure is pricePerCoin, the one by which the total amount is valued too.
  const { side, coin, money, calculator } = usePrices();
  return (
    <Fact testID="price-for-taker" label={translate(`offer_${side}_taker_btc_price`, { coin })}>
      {money(calculator.pricePerCoin)}
    </Fact>
  );
}

/** The same for the owner. */
export function MakerInput() {
  // The owner's figure is taken before the fee, so the two facts differ by what the fee makes of
  // the price. It is also where a fixed price begins.
  const { side, coin, money, calculator } = usePrices();
  return (
    <Fact testID="price-for-maker" label={translate(`offer_${side}_maker_btc_price`, { coin })}>
      {money(calculator.pricePerCoinBeforeFee)}
    </Fact>
  );
}
