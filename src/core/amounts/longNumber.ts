import { CURRENCY_FORMATS, SERVER_ENV } from '../env/globals';
import { fiatAmountParts, joinAmount } from './amountText';
import { type Amount, exactly } from './decimals';
import { normalizeAmountString, thousandDelimiter } from './typedAmounts';

const units = ['', 'k', 'm', 'b', 't', 'p', 'e'];
const unitsByLocale: Record<string, string[]> = { vi: ['', 'k', 'tr', 'tỷ', 't', 'p', 'e'] };

/** A large amount in few characters, in the country's currency: $2,5m. What has at most three characters stays whole. */
export function formatLongNumberWithCurrency(value: Amount) {
  const currency = SERVER_ENV.current_currency ?? '';
  const exact = exactly(normalizeAmountString(value));
  if (!exact || exact.toFixed().length <= 3) return joinAmount(fiatAmountParts(value, currency), 'symbol');

  const names = unitsByLocale[SERVER_ENV.locale ?? ''] ?? units;
  const power = Math.min(Math.max(Math.floor(exact.e / 3), 0), names.length - 1);
  const { symbol, symbol_first, decimal_mark = thousandDelimiter } = CURRENCY_FORMATS[currency.toLowerCase()] ?? {};
  const short = exact
    .div(1000 ** power)
    .round(3, 0)
    .toFixed()
    .replace('.', decimal_mark);
  return joinAmount({ number: short + names[power], symbol, symbolFirst: symbol_first }, 'symbol');
}
