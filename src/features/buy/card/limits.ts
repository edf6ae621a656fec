import { type Amount, divide, formatFiatAmount, toUpperCase } from '@/core/amounts';
import { SERVER_ENV } from '@/core/env/globals';
import { translate } from '@/i18n';

export interface SimplexValues {
  coinAmount: Amount;
  fiatAmount: Amount;
}

interface Terms {
  /** The money that is paid. */
  fiatCurrency: string;
  /** In US dollars, both allowed. */
  min?: Amount;
  max?: Amount;
  /** How much of that money is one US dollar. */
  perDollar?: Amount;
}

/** What the server says of purchases by card. */
export const simplexTerms = (fiatCurrency: string): Terms => ({
  fiatCurrency,
  ...SERVER_ENV.simplex_limits,
  perDollar: SERVER_ENV.currency_rates?.[toUpperCase(fiatCurrency)],
});

/** With its cents: an amount that is just above a limit would read as the limit itself. */
const dollars = (amount: Amount) => formatFiatAmount(amount, 'usd', { stripInsignificantZeros: true });

/** The limits are in dollars: whoever pays with other money is told what theirs is worth. */
const errorMessageForMinTrade = (minimum: Amount, value: Amount, fiatCurrency: string) =>
  toUpperCase(fiatCurrency) === 'USD'
    ? translate('amount_greater_equal_minimum_amount', { minimum: `${dollars(minimum)} USD` })
    : translate('amount_value_greater_equal_min_currency_amount', {
        minimum: dollars(minimum),
        currentValue: dollars(value),
        currency: 'USD',
      });
const errorMessageForMaxTrade = (maximum: Amount, value: Amount, fiatCurrency: string) =>
  toUpperCase(fiatCurrency) === 'USD'
    ? translate('amount_lower_equal_maximum_amount', { maximum: `${dollars(maximum)} USD` })
    : translate('amount_value_less_equal_max_currency_amount', {
        maximum: dollars(maximum),
        currentValue: dollars(value),
        currency: 'USD',
      });

function faultOfAmount(amount: Amount) {
  if (amount === '') return translate('input_required');
  return Number(amount) > 0 ? undefined : translate('amount_greater_than_minimum_amount', { minimum: '0' });
}

function faultOfWorth(amount: Amount, { fiatCurrency, min, max, perDollar }: Terms) {
  if (!perDollar) return undefined; // the server knows
  const value = divide(amount, perDollar);
  if (min !== undefined && Number(value) < Number(min)) return errorMessageForMinTrade(min, value, fiatCurrency);
  if (max !== undefined && Number(value) > Number(max)) return errorMessageForMaxTrade(max, value, fiatCurrency);
  return undefined;
}

export function validate({ coinAmount, fiatAmount }: SimplexValues, terms: Terms) {
  const faults = {
    coinAmount: faultOfAmount(coinAmount),
    fiatAmount: faultOfAmount(fiatAmount) ?? faultOfWorth(fiatAmount, terms),
  };
  return Object.fromEntries(Object.entries(faults).filter(([, fault]) => fault)) as Partial<
    Record<keyof SimplexValues, string>
  >;
}
