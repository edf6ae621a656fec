/*
 * Compares pairs of versions, also with unequal numbers of parts or no latest one.
 */
import { isOutDate } from './isOutDate';

test.each([
  ['1.9.0', '1.10.0', true],
  ['1.10.0', '1.9.9', false],
  ['1.2', '1.2.0', false],
  ['1.2', '1.2.1', true],
  ['2.0.0', '', false],
])('version %s with %s out: %s', (own, latest, expected) => {
  expect(isOutDate(own, latest)).toBe(expected);
});
