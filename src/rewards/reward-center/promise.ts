/*
 * Words a voucher as one translated text, with its amounts formatted alike through inUsdt. Type
 * 'swap' tells the percentage, the least volume and the most that comes back; other types tell
 * only the most.
 */
import { type Amount, formatCoinAmount } from '@/core/amounts';
import { translate } from '@/i18n';
import type { UserVoucher } from '../vouchers/records';

export const inUsdt = (amount: Amount) =>
  formatCoinAmount(amount, 'usdt', { unitFormat: 'unit', stripInsignificantZeros: true });

/** What a voucher brings, with its condition. */
export const promiseOf = ({ type, cashback_percentage, min_volume_usdt, max_cashback_usdt }: UserVoucher) =>
  type === 'swap'
    ? translate('reward_center_cashback', {
        percentage: cashback_percentage,
        least: inUsdt(min_volume_usdt),
        most: inUsdt(max_cashback_usdt),
      })
    : translate('reward_center_brings', { amount: inUsdt(max_cashback_usdt) });
