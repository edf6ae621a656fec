import { type Amount, withPrecision } from '@/core/amounts';
import { exactly } from '@/core/amounts/decimals';
import type { UserVoucher } from './records';

type Terms = Pick<UserVoucher, 'cashback_percentage' | 'min_volume_usdt' | 'max_cashback_usdt'>;

/** What a voucher gives back on an order that is worth so many USDT: whole cents of a USDT, 0 where it is too small. */
export function cashbackOf({ cashback_percentage, min_volume_usdt, max_cashback_usdt }: Terms, volume?: Amount) {
  const worth = exactly(volume);
  if (!worth || worth.lt(min_volume_usdt)) return 0;
  const part = worth.times(cashback_percentage).div(100);
  return withPrecision(Math.min(part.toNumber(), Number(max_cashback_usdt)), 2);
}
