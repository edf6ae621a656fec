import { translate } from '@/i18n';
import { inUsdt } from '../inUsdt';
import type { UserVoucher } from '../vouchers/records';

/** What a voucher brings, with its condition. */
export const promiseOf = ({ type, cashback_percentage, min_volume_usdt, max_cashback_usdt }: UserVoucher) =>
  type === 'swap'
    ? translate('reward_center_cashback', {
        percentage: cashback_percentage,
        least: inUsdt(min_volume_usdt),
        most: inUsdt(max_cashback_usdt),
      })
    : translate('reward_center_brings', { amount: inUsdt(max_cashback_usdt) });
