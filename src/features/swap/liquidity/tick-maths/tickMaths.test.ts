/*
 * Checks the tick and root price conversions against each other, against floating-point powers of
 * 1.0001 and at both ends of the scale, then the searches in a sorted list of ticks. Calls within
 * the scale must leave the error report alone, while each refused input must give null and exactly
 * one report. The report is replaced by a silent mock that all tests share, so its count has to
 * start from zero each time.
 */
import * as analytics from '@/core/analytics/reportError';
import {
  binarySearch,
  getSqrtRatioAtTick,
  getTickAtSqrtRatio,
  MAX_SQRT_RATIO,
  MAX_TICK,
  MIN_SQRT_RATIO,
  MIN_TICK,
  mostSignificantBit,
  nextInitializedTick,
  nextInitializedTickWithinOneWord,
} from '.';

const report = jest.spyOn(analytics, 'reportError').mockImplementation(() => {});
// Without this the calls of earlier cases would add up, and the counts of one below would fail
// from the second refused input on.
beforeEach(() => report.mockClear());

/**
 * The largest value of 256 bits: its highest bit is 255, and one more is refused.
 */
const all = (1n << 256n) - 1n;

test('the ends and the middle of the scale', () => {
  expect(getSqrtRatioAtTick(0)).toBe(1n << 96n);
  expect(getSqrtRatioAtTick(MIN_TICK)).toBe(MIN_SQRT_RATIO);
  expect(getSqrtRatioAtTick(MAX_TICK)).toBe(MAX_SQRT_RATIO);
  expect(getTickAtSqrtRatio(MIN_SQRT_RATIO)).toBe(MIN_TICK);
  // The upper end is shut: MAX_SQRT_RATIO itself is refused, so the highest tick ever found is
  // MAX_TICK - 1.
  expect(getTickAtSqrtRatio(MAX_SQRT_RATIO - 1n)).toBe(MAX_TICK - 1);
  expect([1n, 1n << 255n, all].map(mostSignificantBit)).toEqual([0, 255, 255]);
  expect(report).not.toHaveBeenCalled();
});

test('each tick is found again by its root price, and a hair below that is the tick before', () => {
  // The lowest tick is left out because one less than its root price is below the scale and would
  // give null.
  for (let tick = MIN_TICK + 1; tick < MAX_TICK; tick += 887) {
    const ratio = getSqrtRatioAtTick(tick) as bigint;
    // Root prices are rounded up to whole numbers, so the one of a tick is the smallest that still
    // finds it.
    expect([-1n, 0n, 1n].map(more => getTickAtSqrtRatio(ratio + more))).toEqual([tick - 1, tick, tick]);
  }
});

test('the root price is that of 1.0001 as often by itself as the tick says', () => {
  // A root price carries 96 binary places, hence the division; half the tick in the exponent takes
  // the root.
  for (const tick of [-400020, -60, 1, 60, 112980, 500000])
    expect(Number(getSqrtRatioAtTick(tick)) / 2 ** 96 / 1.0001 ** (tick / 2)).toBeCloseTo(1, 9);
});

test.each<[string, () => unknown]>([
  ['a tick above the scale', () => getSqrtRatioAtTick(MAX_TICK + 1)],
  ['a tick below it', () => getSqrtRatioAtTick(MIN_TICK - 1)],
  ['half a tick', () => getSqrtRatioAtTick(1.5)],
  ['a root price above the scale', () => getTickAtSqrtRatio(MAX_SQRT_RATIO)],
  ['one below it', () => getTickAtSqrtRatio(MIN_SQRT_RATIO - 1n)],
  ['an ordinary number', () => getTickAtSqrtRatio(5 as never)],
  ['no bit at all', () => mostSignificantBit(0n)],
  ['too many bits', () => mostSignificantBit(all + 1n)],
])('%s has no value and is reported once', (_, calculate) => {
  expect(calculate()).toBeNull();
  expect(report).toHaveBeenCalledTimes(1);
});

const at = (...ticks: number[]) => ticks.map(index => ({ index }));

test('the next tick of a list', () => {
  const ticks = at(-10, 0, 10);
  // Ticks between two entries belong to the lower one: 5 gives place 1, the entry 0.
  expect([-10, -1, 5, 10, 99].map(tick => binarySearch(ticks, tick))).toEqual([0, 0, 1, 2, 2]);
  expect(nextInitializedTick(ticks, 10, true)).toBe(ticks[2]);
  expect(nextInitializedTick(ticks, -20, false)).toBe(ticks[0]);
  expect(nextInitializedTick(ticks, 0, false)).toBe(ticks[2]);
  expect(() => nextInitializedTick(ticks, -20, true)).toThrow('BELOW_SMALLEST');
  expect(() => nextInitializedTick(ticks, 10, false)).toThrow('AT_OR_ABOVE_LARGEST');
});

// Going down from 300 by 1, the word begins at 256 and the entry 10 lies before it, so the edge
// comes back with false. Going up from -5, the search starts at -4, whose word ends at -1. With a
// spacing of 60, -100 is rounded down to place -2, not to -1.
test.each<[number[], number, boolean, number, [number, boolean]]>([
  [[0, 10], 300, true, 1, [256, false]],
  [[0, 10], 5, true, 1, [0, true]],
  [[0, 10], 5, false, 1, [10, true]],
  [[0, 10], -5, false, 1, [-1, false]],
  [[0, 10], -300, false, 1, [-257, false]],
  [[-600, 600], 100, true, 60, [0, false]],
  [[-600, 600], 100, false, 60, [600, true]],
  [[-600, 600], -100, true, 60, [-600, true]],
])('of %j from %i on (down: %s, by %i) it is %j', (ticks, tick, lte, spacing, expected) => {
  expect(nextInitializedTickWithinOneWord(at(...ticks), tick, lte, spacing)).toEqual(expected);
});
