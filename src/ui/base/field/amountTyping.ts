import { type Amount, exactly } from '@/core/amounts/decimals';
import { decimalDelimiter, normalizeAmountString, thousandDelimiter } from '@/core/amounts/typedAmounts';
import { CURRENCY_FORMATS, SERVER_ENV } from '@/core/env/globals';

/** What a field shows for a value that comes from elsewhere: 1234.5 as "1,234.5". Cut at the precision, never rounded. */
export function formatText(value: Amount | null | undefined, maxPrecision?: number) {
  const text = normalizeAmountString(value);
  const plain = /^-?\d*\.?\d*$/.test(text) ? text : (exactly(text)?.toFixed() ?? '');
  return grouped(cut(plain, maxPrecision));
}

/** The plain value of what a field shows: "1,234.50" is 1234.5, and so is "1,234.5". */
export const normalizeText = (text: string, maxPrecision?: number) =>
  exactly(cut(text.replaceAll(thousandDelimiter, ''), maxPrecision))?.toFixed() ?? '';

/** What an edit added stands between these places of the text as it was typed; the caret is behind it. */
export interface EditedPart {
  from: number;
  to: number;
}

/**
 * An edit of an amount: what the field shows for it, and where the caret belongs. Only the next key tells whether "1,50"
 * are decimals or the beginning of 1,500. So the keys are kept as they were `written`, read anew with each one, and the
 * field shows at once how it reads them.
 */
export function typeAmount(
  shown: string,
  typed: string,
  maxPrecision?: number,
  { from, to }: EditedPart = findEdit(shown, typed),
  written = shown.includes(decimalDelimiter) ? undefined : figures(shown),
): { text: string; caret: number; written?: string } {
  const key = inLatinDigits(typed.slice(from, to));
  const isNext = typed.slice(0, -1) === shown && from === shown.length && /^[\d.,]$/.test(key);
  if (written !== undefined && (isNext || typed === shown.slice(0, -1))) {
    const keys = isNext ? addKey(written, key, maxPrecision) : written.slice(0, -1);
    // Where no decimals are taken, two are shown all the same: the third makes them thousands.
    const text = grouped(cut(readNumber(keys, maxPrecision)?.plain ?? '', maxPrecision || 2));
    if (isNext || text === typed) return { text, caret: text.length, written: keys };
  }

  const before = figures(typed.slice(0, from));
  const rest = figures(typed.slice(to));
  const hasMark = maxPrecision === 0 || (before + rest).includes(decimalDelimiter);
  const added = /^[.,]$/.test(key) ? decimalDelimiter : readPasted(key, maxPrecision);

  // "05" becomes 5. Zeros after the caret stay: in "100" somebody may be about to replace the 1.
  let edited = (before + (hasMark ? added.replace(/\..*/, '') : added)).replace(/^0+(?=\d)/, '');
  if (edited.startsWith(decimalDelimiter) || (edited === '' && rest.startsWith(decimalDelimiter)))
    edited = `0${edited}`;
  const plain = cut(edited + rest, maxPrecision);
  const text = grouped(plain);
  return { text, caret: placeAfter(text, Math.min(edited.length, plain.length)) };
}

const figures = (text: string) => text.replace(/[^\d.]/g, '');

function cut(plain: string, maxPrecision = Number.POSITIVE_INFINITY) {
  const mark = plain.indexOf(decimalDelimiter);
  if (mark < 0) return plain;
  return plain.slice(0, maxPrecision === 0 ? mark : mark + 1 + maxPrecision);
}

function grouped(plain: string) {
  const [whole = '', ...decimals] = plain.split(decimalDelimiter);
  return [whole.replace(/\B(?=(\d{3})+$)/g, thousandDelimiter), ...decimals].join(decimalDelimiter);
}

/** The place behind so many characters, not counting what groups the thousands. */
function placeAfter(text: string, characters: number) {
  let place = 0;
  for (let left = characters; left > 0; place++) if (text[place] !== thousandDelimiter) left--;
  return place;
}

/** The edit, where only the texts are known. What isn't one key is a new text as a whole. */
function findEdit(shown: string, typed: string): EditedPart {
  const length = Math.min(shown.length, typed.length);
  let start = 0;
  while (start < length && shown[start] === typed[start]) start++;
  let end = 0;
  while (end < length - start && shown.at(-1 - end) === typed.at(-1 - end)) end++;
  const to = typed.length - end;
  return to - start > 1 ? { from: 0, to: typed.length } : { from: start, to };
}

/** The keys with one more. A key that makes no number of them is not taken. */
function addKey(written: string, key: string, maxPrecision = Number.POSITIVE_INFINITY) {
  // A digit behind 1,500 makes it 15,000. But 1.5005 can only mean decimals, and so does 1,5005 where there are as many:
  // some phones have no key for a point.
  const mayBeDecimals = /^\d+[.,]\d+$/.test(written) && maxPrecision >= (written.includes('.') ? 1 : 3);
  const isSettled = readNumber(written, maxPrecision)?.isGrouped && !mayBeDecimals;
  const keys = ((isSettled && /\d/.test(key) ? written.replace(/\D/g, '') : written) + key).replace(/^0+(?=\d)/, '');
  return readNumber(keys, maxPrecision) ? keys : written;
}

const THOUSANDS = /^[1-9]\d{0,2}((\.\d{3})+|(,\d{2,3})*,\d{3}|([\s'’]\d{3})+)$/;

/**
 * A number, whichever way its country writes it. The last separator is the decimal mark until three digits follow it:
 * then it groups thousands. Only a single point stays what it is to us, a decimal mark, unless that makes no sense here.
 */
function readNumber(written: string, maxPrecision = Number.POSITIVE_INFINITY) {
  const [, whole = '', mark = '', decimals = ''] = /^(.*?)(?:(\D)(\d*))?$/.exec(written) ?? [];
  const digits = whole.replace(/\D/g, '');
  const isSingle = digits === whole;
  const isGrouped =
    isSingle && maxPrecision === 0
      ? /^[1-9]\d*[.,]\d{3}$/.test(written)
      : THOUSANDS.test(written) && !(isSingle && mark === '.' && (maxPrecision >= 3 || !isGroupedByPoints()));
  if (isGrouped || mark === '') return { plain: digits + decimals, isGrouped };

  // In "1,625,0" and "1,00,0" the next thousands are being typed.
  const isUnfinished = whole.includes(mark);
  const isWhole = isSingle || THOUSANDS.test(whole) || (mark === ',' && /^[1-9]\d?(,\d\d)+$/.test(whole));
  return /[.,]/.test(mark) && isWhole ? { plain: `${digits || 0}.${decimals}`, isGrouped, isUnfinished } : undefined;
}

/** The country writes 1.500 for fifteen hundred. */
const isGroupedByPoints = () =>
  CURRENCY_FORMATS[SERVER_ENV.current_currency?.toLowerCase() ?? '']?.decimal_mark === ',';

/**
 * The number in a pasted text: "1,234.5", "1.234,5 ₫", "1 234.5". A text with several numbers, or with letters between
 * its digits, has none: better nothing than a wrong amount.
 */
function readPasted(text: string, maxPrecision?: number) {
  const withZero = text.replace(/^\s*[.,](?=\d)/, '0.');
  const number = /^\D*(\d(?:[\d.,\s'’]*\d)?)\D*$/.exec(withZero)?.[1] ?? '';
  const reading = readNumber(number, maxPrecision);
  return reading && !reading.isUnfinished ? reading.plain : '';
}

/** Keyboards of several languages write digits of their own. In each of these rows the last half byte is the digit. */
const inLatinDigits = (text: string) =>
  text
    .replace(/[٠-٩۰-۹๐-๙໐-໙០-៩０-９]/g, digit => String(digit.charCodeAt(0) & 15))
    .replaceAll('٫', '.')
    .replaceAll('٬', ',');
