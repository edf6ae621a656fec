import type Big from 'big.js';
import { COIN_CURRENCY_CONFIG, CURRENCY_FORMATS, CURRENCY_PRECISION } from '../env/globals';
import { currencyToFiatToken, displayCurrency, isFiatCurrency, isFiatToken } from './currencies';
import { type Amount, exactly } from './decimals';
import { formatCurrency } from './numberText';
import { getCoinPairRatePrecision } from './ratePrecision';
import { toLowerCase, toUpperCase } from './strings';
import { invalidAmount, normalizeAmountString } from './typedAmounts';

export interface NumberTextOptions {
  /** Decimals; those of the currency when absent. */
  precision?: number;
  maxPrecision?: number;
  stripInsignificantZeros?: boolean;
  /** Rounds up at the last shown decimal instead of cutting there. */
  roundUp?: boolean;
  /** Shows an amount that would read as 0 with as many decimals as its first digit needs. */
  recalculatePrecicionIfZero?: boolean;
  /** Shows of an amount below 1 at least the first digits, cut down: 0.019 is neither 0.01 nor 0.02. */
  keepsFirstDigits?: boolean;
  showPlusSign?: boolean;
  /** What an absent amount shows: "--", nothing, or 0 without either. */
  showDash?: boolean;
  showEmptyString?: boolean;
  /** The amount is the price of one such coin. */
  coinCurrency?: string;
  /** Names the currency by its fiat token: VNDK instead of VND. */
  useFiatToken?: boolean;
}

/** "none": 1,234 · "symbol": 1,234₫ · "unit": 1,234 VND */
export type TextUnit = 'none' | 'symbol' | 'unit';

/** An amount taken apart for those who draw its parts differently. */
interface AmountParts {
  number: string;
  /** The code as users see it; none for an amount that is not there. */
  unit?: string;
  symbol?: string;
  symbolFirst?: boolean;
}

const FIRST_DIGITS = 3;

/** The decimals that the first digits of an amount below 1 need; none for any other. */
const decimalsOfFirstDigits = ({ c: digits, e: exponent }: Big) =>
  exponent < 0 ? Math.min(digits.length, FIRST_DIGITS) - 1 - exponent : 0;

function numberText(amount: Amount, precision: number, options: NumberTextOptions) {
  const { maxPrecision = precision, stripInsignificantZeros: strip = false, roundUp = false } = options;
  const shown = Math.min(precision, maxPrecision);
  const exact = exactly(normalizeAmountString(amount));
  const reads0 = exact && !exact.eq(0) && !/[1-9]/.test(formatCurrency(amount, shown, { roundUp }));
  const firstDigit = reads0 && options.recalculatePrecicionIfZero ? -exact.e : 0;
  const firstDigits = exact && options.keepsFirstDigits ? decimalsOfFirstDigits(exact) : 0;
  const text = formatCurrency(amount, Math.max(shown, firstDigit, firstDigits), { strip, roundUp });
  return options.showPlusSign && exact?.gt(0) ? `+${text}` : text;
}

const absent = ({ showDash, showEmptyString }: NumberTextOptions): AmountParts => ({
  number: showDash ? '--' : showEmptyString ? '' : '0',
});

const isAbsent = (amount: Amount | null | undefined): amount is null | undefined =>
  invalidAmount(amount) || !exactly(normalizeAmountString(amount));

export function coinAmountParts(
  amount: Amount | null | undefined,
  coin: string,
  options: NumberTextOptions = {},
): AmountParts {
  if (isAbsent(amount)) return absent(options);
  const code = toLowerCase(coin);
  const precision = options.precision ?? COIN_CURRENCY_CONFIG.precision_digits?.[code] ?? 2;
  return {
    number: numberText(amount, precision, options),
    unit: displayCurrency(code),
    symbol: COIN_CURRENCY_CONFIG.symbols?.[code],
    symbolFirst: true,
  };
}

export function fiatAmountParts(
  amount: Amount | null | undefined,
  currency: string,
  asked: NumberTextOptions = {},
): AmountParts {
  if (isAbsent(amount)) return absent(asked);
  const options = isFiatToken(asked.coinCurrency) ? { stripInsignificantZeros: true, ...asked } : asked;
  const { coinCurrency, useFiatToken } = options;
  const usual = coinCurrency
    ? getCoinPairRatePrecision(currency, coinCurrency)
    : (CURRENCY_PRECISION[toUpperCase(currency)] ?? 2);
  const format = CURRENCY_FORMATS[toLowerCase(currency)];
  return {
    number: numberText(amount, options.precision ?? usual, options),
    unit: displayCurrency((useFiatToken && currencyToFiatToken(currency)) || currency),
    symbol: format?.symbol,
    symbolFirst: format?.symbol_first,
  };
}

export const uniAmountParts: typeof coinAmountParts = (amount, currency, options) =>
  (isFiatCurrency(currency) ? fiatAmountParts : coinAmountParts)(amount, currency, options);

/** One text of the parts. A sign stays in front of the symbol: -$5.00. */
export function joinAmount({ number, unit, symbol, symbolFirst }: AmountParts, format: TextUnit = 'none') {
  if (format === 'unit' && unit) return `${number} ${unit}`;
  if (format !== 'symbol' || !symbol) return number;
  return symbolFirst ? number.replace(/^[+-]?/, sign => sign + symbol) : number + symbol;
}
