import Big from 'big.js';
import { type Amount, exactly } from './decimals';

/** Shown and typed amounts use these everywhere, in every country. */
export const thousandDelimiter = ',';
export const decimalDelimiter = '.';

type Typed = Amount | null | undefined;

/** Nothing was typed, or nothing came. */
export const invalidAmount = (value: Typed): value is '' | null | undefined =>
  value === null || value === undefined || String(value).trim() === '';

/** A comma counts as the decimal point only at the very end, where somebody is about to type decimals. */
export function normalizeAmountString(value: Typed) {
  if (invalidAmount(value)) return '';
  const text = typeof value === 'number' ? (exactly(value)?.toFixed() ?? String(value)) : value.trim();
  return text.replace(/,$/, decimalDelimiter).replaceAll(thousandDelimiter, '');
}

/** Blank reads as 0, and what is no number as NaN. */
export const parseFloatAmount = (value: Typed) =>
  invalidAmount(value) ? 0 : (exactly(normalizeAmountString(value))?.toNumber() ?? Number.NaN);

/** The nearest whole amount, as text; blank reads as the number 0, and what is no number as NaN. */
export const parseIntAmount = (value: Typed) =>
  invalidAmount(value) ? 0 : (exactly(normalizeAmountString(value))?.toFixed(0, Big.roundHalfUp) ?? Number.NaN);
