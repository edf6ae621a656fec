import type { AnyAccount } from '@/core/accounts/records';
import { getAvailableWithdrawableBalance } from '@/core/accounts/withdrawalFees';
import { type Amount, formatCurrency, multiply, normalizeAmountString } from '@/core/amounts';

interface Filling {
  /** What the account allows when absent. */
  maxAmount?: Amount | null;
  coinAccount?: AnyAccount;
  /** The fee has to be left over. */
  isWithdrawal?: boolean;
  withdrawalFee?: Amount;
  maxPrecisions?: number;
}

/** The most that can be entered, or a share of it, as it stands in the field. */
export function amountToFill(
  { maxAmount, coinAccount, isWithdrawal, withdrawalFee, maxPrecisions }: Filling,
  share = 1,
) {
  const coin = coinAccount?.type === 'fiat' ? coinAccount.currency : coinAccount?.coin_currency;
  const account = coinAccount && { coin_currency: coin ?? '', available_balance: coinAccount.available_balance };
  const allowed = isWithdrawal
    ? getAvailableWithdrawableBalance({ account, withdrawal_fee: withdrawalFee })
    : (account?.available_balance ?? 0);
  const most = maxAmount ?? allowed;
  // All of it is taken as it stands: a calculated number may end in a digit more than there is.
  const amount = share === 1 ? most : multiply(most, share);
  return normalizeAmountString(formatCurrency(amount, maxPrecisions, { strip: true }));
}
