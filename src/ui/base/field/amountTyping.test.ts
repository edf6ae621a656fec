/*
 * Checks how amounts are read and shown, with tables of keys typed one by one, texts pasted whole,
 * edits at a caret, and values turned into text and back. The helpers build what typeAmount needs:
 * the shown text, the typed text and, for edits at a caret, the place of the edit. The market set
 * by inMarket is global and is not reset here, so it carries over into the tests that follow.
 */
import { setEnvConfig } from '@/core/env/globals';
import { formatText, normalizeText, typeAmount } from './amountTyping';

/**
 * Only the decimal mark matters to the reading: a comma, here for vnd alone, means that a point
 * may group thousands.
 */
const inMarket = (currency: 'vnd' | 'ngn' | 'zar' | 'inr') =>
  setEnvConfig({
    serverEnv: { current_currency: currency },
    currencyFormats: { [currency]: { symbol: '', symbol_first: true, decimal_mark: currency === 'vnd' ? ',' : '.' } },
  });
/**
 * Hands `text` and `written` from each key to the next, as a field does. For "1,500" with two
 * decimals the text is "1.50" after four keys while `written` is still "1,50"; so the last 0 makes
 * "1,500", which reads as thousands.
 */
const byKeys = (keys: string, maxPrecision?: number) =>
  [...keys].reduce<{ text: string; written?: string }>(
    ({ text, written }, key) => typeAmount(text, text + key, maxPrecision, undefined, written),
    { text: '' },
  ).text;
const ANY = ['vnd', 'ngn', 'zar', 'inr'] as const;

// "25.700" with two decimals depends on the market: three digits follow a single point, so vnd
// groups them to 25,700, while the others keep a decimal mark and cut to 25.70. From three
// decimals on, the point is a decimal mark in each market.
test.each([
  // money without decimals
  [['vnd'], 0, '1.625.000.000', '1,625,000,000'],
  [['vnd'], 0, '1,625,000,000', '1,625,000,000'],
  [['vnd'], 0, '1625000000', '1,625,000,000'],
  [ANY, 0, '1.500', '1,500'],
  // money and coins with two
  [ANY, 2, '1,500', '1,500'],
  [ANY, 2, '1,500.75', '1,500.75'],
  [ANY, 2, '1.500,75', '1,500.75'],
  [ANY, 2, '1,5', '1.5'],
  [ANY, 2, '1.5', '1.5'],
  [ANY, 2, '12,34,567.89', '1,234,567.89'],
  [ANY, 2, '1,00,000', '100,000'],
  [['vnd'], 2, '25.700', '25,700'],
  [['ngn', 'zar', 'inr'], 2, '25.700', '25.70'],
  [ANY, 2, '12.3456', '12.34'],
  [ANY, 2, '0.995', '0.99'],
  // prices of money's tokens, and coins
  [ANY, 4, '0.995', '0.995'],
  [ANY, 4, '0,995', '0.995'],
  [ANY, 4, '1.0055', '1.0055'],
  [ANY, 8, '1.500', '1.500'],
  [ANY, 8, '1,500', '1,500'],
  [ANY, 8, '1,50055', '1.50055'],
  [ANY, 8, ',00302078', '0.00302078'],
  [ANY, 8, '1234,5678', '1,234.5678'],
] as const)('in %j, with %i decimals, %s is %s, typed or pasted', (markets, precision, keys, shown) => {
  for (const market of markets) {
    inMarket(market);
    // The market is part of both arrays so that a failure names it.
    expect([market, byKeys(keys, precision)]).toEqual([market, shown]);
    expect([market, typeAmount('', keys, precision).text]).toEqual([market, shown]);
  }
});

// With two decimals "1,500" can't be a fraction, so its comma is dropped before the next digit:
// 1500 and 0 make 15,000.
test('what is shown is read: a digit behind 1,500 makes it 15,000, one taken back 150', () => {
  expect([byKeys('1,5000', 2), byKeys('1.5000', 0)]).toEqual(['15,000', '15,000']);
  const typed = typeAmount('1.50', '1.500', 8, undefined, '1,50');
  expect(typed.text).toBe('1,500');
  // Reading "1,50" as keys would show 1.50, which isn't what the erasing left. So the edit is
  // taken from the shown text, and its digits give 150.
  expect(typeAmount(typed.text, '1,50', 8, undefined, typed.written).text).toBe('150');
  // A value that was there before has its decimal mark already.
  inMarket('vnd');
  // No `written` is passed, and a shown point leaves it undefined. Read anew as keys, "12.500"
  // would become 12,500 in this market.
  expect(typeAmount('12.50', '12.500', 2).text).toBe('12.50');
});

test('money without decimals shows a typed point, but counts none', () => {
  expect([byKeys('12.7', 0), normalizeText(byKeys('12.7', 0), 0)]).toEqual(['12.7', '12']);
});

/** Fields in tests are written with their caret: "1|,234". */
const read = (field: string) => ({ text: field.replace('|', ''), caret: field.indexOf('|') });
const write = ({ text, caret }: { text: string; caret: number }) => `${text.slice(0, caret)}|${text.slice(caret)}`;
const type = (field: string, keys: string, maxPrecision?: number) => {
  const { text, caret } = read(field);
  const typed = text.slice(0, caret) + keys + text.slice(caret);
  // The place covers just the new keys, and the caret comes back from typeAmount, not from where
  // the keys ended.
  return write(typeAmount(text, typed, maxPrecision, { from: caret, to: caret + keys.length }));
};
const erase = (field: string) => {
  const { text, caret } = read(field);
  // Nothing was added, so the place is empty and lies where the erased character stood.
  const place = { from: caret - 1, to: caret - 1 };
  return write(typeAmount(text, text.slice(0, caret - 1) + text.slice(caret), undefined, place));
};

// The caret counts digits, not separators: in "123|,456" a 9 leaves four digits before it, and
// "1,239,456" has a comma among them, so it lands at 5.
test.each([
  ['123|', '4', '1,234|'],
  ['123|,456', '9', '1,239|,456'],
  ['|', '.', '0.|'],
  ['|', ',', '0.|'],
  ['1|', ',', '1.|'],
  ['12|,345', ',', '12.|345'],
  ['1.5|', '.', '1.5|'],
  ['|1.5', '.', '|1.5'],
  ['0|', '5', '5|'],
  ['|00', '2', '2|00'],
  ['1|', 'k', '1|'],
  ['1|', '-', '1|'],
  ['1|', '۵', '15|'],
])('%s and the key %s: %s', (field, key, result) => expect(type(field, key)).toBe(result));

// A digit too many falls off the end, not at the caret: 9 in "1.|23" makes 1.923, cut to 1.92.
test.each([
  ['1.23|', '4', 2, '1.23|'],
  ['1.|23', '9', 2, '1.9|2'],
  ['12|,345', ',', 0, '12|,345'],
])('%s and the key %s with %i decimals: %s', (field, key, precision, result) =>
  expect(type(field, key, precision)).toBe(result),
);

// Erasing only a separator changes no digit. It comes back, and the caret has stepped over it.
test.each([
  ['1,234|', '123|'],
  ['1,|234', '1|,234'],
  ['1|00', '|00'],
  ['1|.5', '0|.5'],
])('%s and one back: %s', (field, result) => expect(erase(field)).toBe(result));

test.each([
  ['1,234.5', '1,234.5'],
  ['1.234,5', '1,234.5'],
  ['1.655.200.000 ₫', '1,655,200,000'],
  ['1,23,456.78', '123,456.78'],
  ['1 234', '1,234'],
  ['1,234', '1,234'],
  ['0,125', '0.125'],
  ['.5', '0.5'],
  ['BTC 0.00302078', '0.00302078'],
  ['Rs.500', '500'],
  ['1e-7', ''],
  ['500 to 800', ''],
  ['1,2,3', ''],
])('pasted %s: %s', (pasted, result) => expect(typeAmount('', pasted).text).toBe(result));

test('a text pasted over another is read as a whole, however alike they begin', () => {
  // Both begin with 1, but more than one character differs after it, so findEdit takes the whole
  // text as new.
  expect(typeAmount('1,934.1', '1.234,5 ₫').text).toBe('1,234.5');
  expect(typeAmount('1,934.1', '1.234,5 ₫', 8, { from: 0, to: 9 }).text).toBe('1,234.5');
});

test('where there are no decimals, a pasted point groups thousands', () => {
  expect(typeAmount('', '150.000', 0).text).toBe('150,000');
  expect(typeAmount('', '12.7', 0).text).toBe('12');
});

test.each([
  [1234.5, 8, '1,234.5'],
  [0.00000001, 8, '0.00000001'],
  ['1.999999999', 8, '1.99999999'],
  ['12.7', 0, '12'],
  ['1.50', 8, '1.50'],
  [undefined, 8, ''],
  ['none', 8, ''],
])('a value %s with %i decimals is shown as "%s"', (value, precision, text) =>
  expect(formatText(value, precision)).toBe(text),
);

test.each([
  ['1.', '1'],
  ['1,234.50', '1234.5'],
  ['00', '0'],
  ['', ''],
])('"%s" stands for "%s"', (text, value) => expect(normalizeText(text)).toBe(value));
