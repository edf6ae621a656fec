/*
 * Checks the split between the coins of a range against the same sums in ordinary floating point
 * numbers. It covers the amount of the other coin, the sides that are needed, and the part of a
 * single coin to be swapped.
 */
import { neededSides, otherAmount, partToSwap } from './rangeAmounts';

const range = { lower: 108000, upper: 112980 };
const price = 65000;
/**
 * Half a tick exponent is the square root of the price: 1.0001 ** 54000 belongs to tick 108000.
 * The range runs from about 48,994 to 80,615.
 */
const roots = [1.0001 ** 54000, Math.sqrt(price), 1.0001 ** 56490] as const;

/** The same in ordinary numbers, from what one unit of liquidity holds. */
const perToken0 = (roots[1] - roots[0]) / (1 / roots[1] - 1 / roots[2]);

test('both coins go in at the proportion of their range', () => {
  expect(Number(otherAmount('token0', '0.5', range, price, 8)) / (perToken0 / 2)).toBeCloseTo(1, 8);
  const [usdt, btc] = ['1234.56', otherAmount('token1', '1234.56', range, price, 18)];
  expect(Number(otherAmount('token0', btc, range, price, 2))).toBeCloseTo(Number(usdt), 1);
  expect(otherAmount('token0', '0.00000001', range, price, 2)).toBe('0.01'); // never nothing beside something
  expect(['', '0', '-1', 'x'].map(text => otherAmount('token0', text, range, price, 2))).toEqual(['', '', '', '']);
});

test.each([
  [40000, ['token0']],
  [65000, ['token0', 'token1']],
  [90000, ['token1']],
])('at a price of %i the pool takes %j', (now, sides) => {
  expect(neededSides(range, now)).toEqual(sides);
});

test.each(['token0', 'token1'] as const)('of %s alone as much is swapped as makes the rest fit', paid => {
  const rate = (paid === 'token0' ? price : 1 / price) * 0.997;
  // Both are worth the same at 65,000: 2 × 65,000 = 130,000.
  const amount = paid === 'token0' ? 2 : 130000;
  const swapped = Number(partToSwap({ paid, amount, range, price, rate, digits: 18 }));
  const needed = Number(otherAmount(paid, amount - swapped, range, price, 18));
  // What the swap brings must be what the rest needs beside it, hence a ratio of 1.
  expect((swapped * rate) / needed).toBeCloseTo(1, 8);
});
