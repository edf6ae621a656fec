/*
 * Checks the order of the sorted coins for both criteria, both directions and no criterion, and
 * that the given rows keep their order.
 */
import { sortCoinsData } from './sortCoinsData';

const rows = [
  { coin: 'btc', priceChange: '1.5', volume: 10 },
  { coin: 'new', volume: Number.NaN },
  { coin: 'eth', priceChange: -2, volume: 30 },
  { coin: 'sol', priceChange: 4, volume: 20 },
];

test.each([
  ['oneDayChange', false, false, 'sol btc eth new'],
  ['oneDayChange', true, false, 'eth btc sol new'],
  ['oneDayVolume', true, false, 'eth sol btc new'],
  ['oneDayVolume', false, true, 'btc sol eth new'],
  [undefined, true, true, 'btc new eth sol'],
] as const)('coins by %s, ascending %s and %s: %s', (criterion, changeAscends, volumeAscends, expected) => {
  // A copy made beforehand, since a sort in place would change rows itself and leave nothing to
  // compare with.
  const given = [...rows];
  const sorted = sortCoinsData(rows, criterion, changeAscends, volumeAscends);
  expect(sorted.map(({ coin }) => coin).join(' ')).toBe(expected);
  expect(rows).toEqual(given);
});
