import Big from 'big.js';
import { type Amount, exactly } from './decimals';
import { normalizeAmountString, thousandDelimiter } from './typedAmounts';

interface NumberOptions {
  /** Drops zeros at the end of the decimals. */
  strip?: boolean;
  /** Rounds up at the last shown decimal instead of cutting there. */
  roundUp?: boolean;
}

const grouped = (digits: string) => digits.replace(/\B(?=(\d{3})+$)/g, thousandDelimiter);

/**
 * The number as it is shown: 1,234.50. It is cut at `precision` decimals; without a precision it keeps its own.
 * What is no number gives an empty text.
 */
export function formatCurrency(
  value: Amount | null | undefined,
  precision?: number,
  { strip = false, roundUp = false }: NumberOptions = {},
) {
  const exact = exactly(normalizeAmountString(value));
  if (!exact) return '';
  const text = exact.toFixed(precision, roundUp ? Big.roundUp : Big.roundDown);
  const [, sign = '', whole = '', decimals = ''] = /^(-?)(\d+)(\.\d+)?$/.exec(text) ?? [];
  const minus = /[1-9]/.test(text) ? sign : ''; // a loss too small to show is no "-0.00"
  return minus + grouped(whole) + (strip ? decimals.replace(/\.?0+$/, '') : decimals);
}

/** A number as it is shown; nothing for an absent one. */
export const formatNumber = (value: Amount | null | undefined, { precision }: { precision?: number } = {}) =>
  formatCurrency(value, precision);

/**
 * Percentages and slippage: rounded to the nearest, with exactly `digits` decimals. Whole numbers get no delimiters.
 * The second argument has no effect; callers still pass one.
 */
export function formatFixedNumber(value: Amount | null | undefined, _?: unknown, digits = 2) {
  const rounded = exactly(normalizeAmountString(value))?.toFixed(digits, Big.roundHalfUp) ?? '';
  const text = /[1-9]/.test(rounded) ? rounded : rounded.replace('-', ''); // no "-0.00"
  const [whole = '', decimals] = text.split('.');
  return decimals === undefined ? whole : `${grouped(whole)}.${decimals}`;
}
