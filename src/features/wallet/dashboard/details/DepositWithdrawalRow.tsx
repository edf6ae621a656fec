/*
 * Turns one deposit or withdrawal into a history row. The kind of wallet decides which fields of
 * the entry are read, standingOfEntry gives the status, and detailsOf gives the page that a press
 * opens.
 */
import { translate } from '@/i18n';
import { Lozenge } from '@/ui/classic/Lozenge';
import { HistoryRow } from '../histories';
import type { Wallet } from './actions';
import { detailsOf } from './detailsOf';
import type { DepositWithdrawalHistoryItem } from './records';
import { standingOfEntry } from './standingOfEntry';

/** What came into the wallet or left it; a press opens its own page. */
export function DepositWithdrawalRow({ entry, ...wallet }: Wallet & { entry: DepositWithdrawalHistoryItem }) {
  const { currency, currencyType } = wallet;
  // For fiat a settled amount goes before the stated one: 90000 of which 80000 settled is drawn as
  // 80000. An amount that is missing is drawn as 0.
  const isFiat = currencyType === 'fiat';
  const { text, variant } = standingOfEntry(entry, currencyType);
  return (
    <HistoryRow
      title={translate(`transaction_${entry.type === 'withdrawal' ? 'fiat_withdrawal' : 'deposit_fiat'}_operation`)}
      note={isFiat ? entry.ref : entry.receiver_username || entry.coin_address}
      createdAt={entry.created_at_timestamp}
      amount={(isFiat ? (entry.settled_amount ?? entry.fiat_amount) : entry.coin_amount) ?? 0}
      currency={currency}
      status={<Lozenge variant={variant}>{text}</Lozenge>}
      page={detailsOf(entry, wallet)}
    />
  );
}
