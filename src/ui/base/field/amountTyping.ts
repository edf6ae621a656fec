import { type Amount, exactly } from '@/core/amounts/decimals';
import { decimalDelimiter, normalizeAmountString, thousandDelimiter } from '@/core/amounts/typedAmounts';

/** What a field shows for a value that comes from elsewhere: 1234.5 as "1,234.5". Cut at the precision, never rounded. */
export function formatText(value: Amount | null | undefined, maxPrecision?: number) {
  const text = normalizeAmountString(value);
  const plain = /^-?\d*\.?\d*$/.test(text) ? text : (exactly(text)?.toFixed() ?? '');
  return grouped(cut(plain, maxPrecision));
}

/** The plain value of what a field shows: "1,234.50" is 1234.5, and so is "1,234.5". */
export const normalizeText = (text: string) => exactly(text.replaceAll(thousandDelimiter, ''))?.toFixed() ?? '';

/** What an edit added stands between these places of the text as it was typed; the caret is behind it. */
export interface EditedPart {
  from: number;
  to: number;
}

/** An edit of an amount: what the field shows for it, and where the caret belongs. */
export function typeAmount(
  shown: string,
  typed: string,
  maxPrecision?: number,
  { from, to }: EditedPart = findEdit(shown, typed),
) {
  const before = figures(typed.slice(0, from));
  const rest = figures(typed.slice(to));
  const isWhole = maxPrecision === 0;
  const hasMark = isWhole || (before + rest).includes(decimalDelimiter);
  const added = readTyped(typed.slice(from, to), isWhole);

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

/** What an edit adds: a key, of which many phones have a comma where this app has its point, or a pasted text. */
function readTyped(typed: string, isWhole: boolean) {
  const text = inLatinDigits(typed);
  return /^[.,]$/.test(text) ? decimalDelimiter : readPasted(text, isWhole);
}

/**
 * The number in a pasted text, whichever way its country writes numbers: "1,234.5", "1.234,5 ₫", "1 234.5". A text with
 * several numbers, or with letters between its digits, has none: better nothing than a wrong amount.
 */
function readPasted(text: string, isWhole: boolean) {
  const withZero = text.replace(/^\s*[.,](?=\d)/, '0.');
  const number = /^\D*(\d(?:[\d.,\s'’]*\d)?)\D*$/.exec(withZero)?.[1] ?? '';
  const at = Math.max(number.lastIndexOf('.'), number.lastIndexOf(','));
  const mark = number[at] ?? '';
  const isAThousand = /^[1-9]\d{0,2}[.,]\d{3}$/.test(number) && (mark === thousandDelimiter || isWhole);
  const hasDecimals = at >= 0 && number.indexOf(mark) === at && !isAThousand;

  const [first = '', ...groups] = (hasDecimals ? number.slice(0, at) : number).split(/[.,\s'’]/);
  const decimals = hasDecimals ? number.slice(at + 1) : '';
  const isGrouped = first.length <= 3 && groups.every(group => /^\d{2,3}$/.test(group)) && groups.at(-1)?.length === 3;
  if ((groups.length > 0 && !isGrouped) || !/^\d*$/.test(decimals)) return '';
  return first + groups.join('') + (hasDecimals ? decimalDelimiter + decimals : '');
}

/** Keyboards of several languages write digits of their own. In each of these rows the last half byte is the digit. */
const inLatinDigits = (text: string) =>
  text
    .replace(/[٠-٩۰-۹๐-๙໐-໙០-៩０-９]/g, digit => String(digit.charCodeAt(0) & 15))
    .replaceAll('٫', '.')
    .replaceAll('٬', ',');
