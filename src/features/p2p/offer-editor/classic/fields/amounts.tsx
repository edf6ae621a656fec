/*
 * Gives the offer's total, least and greatest amount their inputs, all in the offer's coin and
 * with its decimals. The total also works on the greatest amount: it carries its own text over as
 * long as the two have not parted.
 */
import { useFormikContext } from 'formik';
import { formatFiatAmount, multiply, toUpperCase } from '@/core/amounts';
import { useExchangeRateByExchange } from '@/core/market';
import { translate } from '@/i18n';
import { OfferPriceCalculator } from '../../../offers/offer-price';
import type { OfferFormValues } from '../../records';
import { decimalsOf, leastText } from '../../rules';
import { AmountInput } from './AmountInput';

/**
 * What the three inputs share: the form's values, the coin's code in both spellings, and the unit
 * and decimals to spread into AmountInput.
 */
function useCoin() {
  const { values, setFieldValue } = useFormikContext<OfferFormValues>();
  const { coin_currency = '' } = values;
  const COIN = toUpperCase(coin_currency);
  return {
    values,
    setFieldValue,
    coin_currency,
    COIN,
    common: { unit: COIN, decimalScale: decimalsOf(coin_currency) },
  };
}

/** All that is sold or bought. Until somebody says otherwise, one trade may be about all of it. */
export function TotalAmountInput() {
  const { values, setFieldValue, common } = useCoin();
  const { offer_type: side, total_amount, currency = '' } = values;
  const rate = useExchangeRateByExchange(values.reference_exchange ?? '');
  // An empty total becomes NaN, so the worth is NaN too and the help below stays away instead of
  // telling of a worth of nothing.
  const worth = multiply(total_amount || Number.NaN, new OfferPriceCalculator(values, rate).pricePerCoin);
  const amount = formatFiatAmount(worth, currency, { unitFormat: 'unit' });
  return (
    <AmountInput
      {...common}
      name="total_amount"
      label={translate(`offer_total_amount_${side}`)}
      help={worth > 0 && translate(side === 'sell' ? 'offer_sells_for' : 'offer_buys_for', { amount })}
      onChange={(text, { total_amount: before, max_amount }) => {
        // The values handed in are from before this keystroke, so the old total can be compared.
        // With 0.5 in both fields, typing 0.52 sets both; with a maximum of 0.2 it stays 0.2.
        if (!max_amount || max_amount === before) void setFieldValue('max_amount', text);
      }}
    />
  );
}

/**
 * The help only names the least amount for the coin; no lower bound is handed to the input.
 */
export function MinAmountInput() {
  const { coin_currency, COIN, common } = useCoin();
  return (
    <AmountInput
      {...common}
      name="min_amount"
      label={translate('offer_minimum_amount', { COIN })}
      help={translate('offers_explain_min_amount', { COIN, amount: leastText(coin_currency) })}
    />
  );
}

/**
 * This may fill without being touched, because the input of the total writes to max_amount as
 * well.
 */
export function MaxAmountInput() {
  const { COIN, common } = useCoin();
  return <AmountInput {...common} name="max_amount" label={translate('offer_maximum_amount', { COIN })} />;
}
