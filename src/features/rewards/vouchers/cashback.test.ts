/*
 * Checks cashbackOf at its borders: the minimum, the cap, a missing worth, and 1.2999 cut to 1.29,
 * not rounded up.
 */
import { cashbackOf } from './cashback';

const voucher = { cashback_percentage: '1', min_volume_usdt: '20', max_cashback_usdt: '5' };

test.each([
  ['19.99999999', 0],
  ['20', 0.2],
  ['129.99', 1.29],
  ['900', 5],
  [undefined, 0],
])('an order that is worth %s USDT gets %s back', (worth, back) => {
  expect(cashbackOf(voucher, worth)).toBe(back);
});
