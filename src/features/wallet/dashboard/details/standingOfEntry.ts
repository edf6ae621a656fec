/*
 * Gives the text and colour of an entry's status, using the rules of the matching deposit or
 * withdrawal feature. Deposits go one way for both kinds of money; withdrawals split into fiat and
 * coin.
 */
import { translate } from '@/i18n';
import type { LozengeVariant } from '@/ui/base/props';
import { standingOf } from '../../coin/withdrawal/standing';
import { standingOfDeposit } from '../../fiat/deposit/records';
import { fiatWithdrawalStatusClass, getStatusTitle } from '../../fiat/withdrawal/standing';
import { statusType } from '../histories';
import type { CurrencyType } from '../wallets/records';
import type { DepositWithdrawalHistoryItem } from './records';

interface Standing {
  text: string;
  variant: LozengeVariant;
}

/** How a deposit or a withdrawal stands, in the words of its own page. */
export function standingOfEntry(entry: DepositWithdrawalHistoryItem, currencyType: CurrencyType): Standing {
  if (entry.type !== 'withdrawal') {
    // Text and colour both come from this one standing, so they can't contradict each other.
    const standing = standingOfDeposit(entry);
    return { text: translate(`status_${standing}`), variant: statusType(standing) };
  }
  const { status } = entry;
  if (currencyType === 'fiat')
    return { text: getStatusTitle(entry), variant: `${fiatWithdrawalStatusClass(status)}-light` };
  // The entry has no withdrawal_type of its own, so it is given the same 'withdraw_to_wallet' that
  // detailsOf puts in the link.
  const { text, variant } = standingOf({ status, withdrawal_type: 'withdraw_to_wallet' });
  return { text: translate(text), variant };
}
