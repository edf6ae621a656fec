/*
 * Runs grouped, cluttered and too short numbers through the country's rule; the country's case and
 * separators such as spaces make no difference.
 */
import { isAccountNumber } from '.';

test.each([
  ['0071001234567', 'vn', true],
  ['0071 0012 345-67', 'VN', true],
  ['abc 007100 1234567 <b>', 'vn', false],
  ['0123456789', 'ng', true],
  ['012345678', 'ng', false],
  ['DE89 3704 0044 0532 0130 00', 'de', true],
  ['12<i>34', 'de', false],
])('%s can be an account in %s: %s', (number, country, isOne) => {
  expect(isAccountNumber(number, country)).toBe(isOne);
});
