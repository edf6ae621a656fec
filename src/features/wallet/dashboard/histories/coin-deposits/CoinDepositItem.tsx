/*
 * Draws one row of a deposit list from nothing but an id. The list passes ids and each row reads
 * its own record from the store, so an update that replaces one record reaches its row without the
 * list handing it down.
 */
import { useSelector } from 'react-redux';
import type { RootState } from '@/core/store';
import { translate } from '@/i18n';
import { Lozenge } from '@/ui/classic/Lozenge';
import { HistoryRow } from '../history-list/HistoryRow';
import { statusType } from '../statusType';
import { selectCoinDeposit } from './slice';

/** One deposit; a press opens all that is known of it. */
export function CoinDepositItem({ depositId }: { depositId: number }) {
  const deposit = useSelector((state: RootState) => selectCoinDeposit(state, depositId));
  // The record can be gone while a row still holds its id: the slice empties its deposits when
  // another coin or address is loaded or a load fails.
  if (!deposit) return null;
  const { id, coin_amount, coin_currency: currency, created_at_timestamp, status } = deposit;
  return (
    <HistoryRow
      title={translate('transaction_coin_deposit_operation')}
      createdAt={created_at_timestamp}
      amount={coin_amount}
      currency={currency}
      status={<Lozenge variant={statusType(status)}>{translate(`status_${status}`)}</Lozenge>}
      page={{ type: 'root.depositCoinDetails', payload: { id }, query: { currency } }}
    />
  );
}
