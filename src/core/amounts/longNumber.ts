import { CURRENCY_FORMATS, SERVER_ENV } from '../env/globals';
import { fiatAmountParts, joinAmount } from './amountText';
import { type Amount, exactly } from './decimals';
import { normalizeAmountString } from './typedAmounts';

const units = ['', 'k', 'm', 'b', 't', 'p', 'e'];
const unitsByLocale: Record<string, string[]> = { vi: ['', 'k', 'tr', 'tỷ', 't', 'p', 'e'] };

/** A large amount in few characters, in the country's currency: $2.5m. Below a thousand it stays whole. */
export function formatLongNumberWithCurrency(value: Amount) {
  const currency = SERVER_ENV.current_currency ?? '';
  const exact = exactly(normalizeAmountString(value));
  const names = unitsByLocale[SERVER_ENV.locale ?? ''] ?? units;
  const power = Math.min(Math.floor((exact?.e ?? 0) / 3), names.length - 1);
  if (!exact || power < 1) return joinAmount(fiatAmountParts(value, currency), 'symbol');

  // The mark of all our numbers, whatever the country's own: beside 1,234,567 nobody may read 1,234m.
  const short = exact
    .div(1000 ** power)
    .round(3, 0)
    .toFixed();
  const { symbol, symbol_first } = CURRENCY_FORMATS[currency.toLowerCase()] ?? {};
  return joinAmount({ number: short + names[power], symbol, symbolFirst: symbol_first }, 'symbol');
}
