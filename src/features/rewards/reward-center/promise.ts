import { translate } from '@/i18n';
import { inUsdt } from '../inUsdt';
import { STATUS, type UserVoucher } from '../vouchers/records';

/** What a voucher brings, with its condition. One that is used or expired brings nothing more. */
export function promiseOf({ status, type, cashback_percentage, min_volume_usdt, max_cashback_usdt }: UserVoucher) {
  if (status === STATUS.USED) return translate('reward_center_used');
  if (status === STATUS.EXPIRED) return translate('reward_center_lapsed');
  return type === 'swap'
    ? translate('reward_center_cashback', {
        percentage: cashback_percentage,
        least: inUsdt(min_volume_usdt),
        most: inUsdt(max_cashback_usdt),
      })
    : translate('reward_center_brings', { amount: inUsdt(max_cashback_usdt) });
}
