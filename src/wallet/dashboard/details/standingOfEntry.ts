import type { LozengeVariant } from '@/ui/base/props';
import { standingOf } from '@/wallet/coin/withdrawal/standing';
import { statusType } from '../histories/fiat-deposits';
import type { CurrencyType } from '../wallets/records';
import type { DepositWithdrawalHistoryItem } from './records';

/** How a deposit or a withdrawal stands, in the words of its own page. */
export function standingOfEntry(
  { type, status }: DepositWithdrawalHistoryItem,
  currencyType: CurrencyType,
): { text: string; variant: LozengeVariant } {
  if (type === 'withdrawal' && currencyType === 'coin')
    return standingOf({ status, withdrawal_type: 'withdraw_to_wallet' });
  return { text: `status_${status}`, variant: statusType(status) };
}
