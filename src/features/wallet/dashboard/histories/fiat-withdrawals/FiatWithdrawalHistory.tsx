/*
 * Joins the withdrawals in the store to the shared money list and gives each row its steps:
 * cancel, change the account or confirm. Cancelling and changing go through the store, while
 * confirming leads to another page. The dialog for a new account stands beside the list and
 * appears while the slice names a withdrawal that is being edited.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { toLowerCase } from '@/core/amounts';
import { useStateGo } from '@/core/location';
import CreateAccountDialog from '../../../fiat/withdrawal/accounts/dialog';
import type { HistoryProps } from '../history-list/historyProps';
import { MoneyHistory } from '../history-list/MoneyHistory';
import {
  cancelFiatWithdrawal,
  cancelUpdateFiatWithdrawal,
  loadFiatWithdrawals,
  openUpdateFiatWithdrawalDialog,
  subscribeFiatWithdrawalChannel,
  unsubscribeFiatWithdrawalChannel,
} from './actions';
import { FiatWithdrawalListItem } from './FiatWithdrawalListItem';
import { fiatWithdrawalHistory } from './slice';

/** What left a money wallet. */
export function FiatWithdrawalHistory({ coinCurrency }: Pick<HistoryProps, 'coinCurrency'>) {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  // `cancelling` and the edited id are taken out because the rows and the dialog need them; the
  // other fields describe the list and go on as `shown`.
  const { fiatWithdrawals, cancelling, editingWithdrawalDetails, ...shown } = useSelector(fiatWithdrawalHistory.select);
  // Who leaves in the middle of it is not asked again when they come back.
  useEffect(() => () => void dispatch(cancelUpdateFiatWithdrawal()), [dispatch]);
  // The store holds just the id, so the dialog gets the newest record from the list. It disappears
  // when that withdrawal is no longer among the rows, for example once another wallet begins to
  // load. A null id matches no row.
  const edited = fiatWithdrawals.find(({ id }) => id === editingWithdrawalDetails);
  return (
    <>
      <MoneyHistory
        {...{ coinCurrency, shown }}
        payments={fiatWithdrawals}
        emptyMessageKey="no_coin_withdrawals"
        renderItem={withdrawal => (
          <FiatWithdrawalListItem
            fiatWithdrawal={withdrawal}
            isCancelling={cancelling.includes(withdrawal.id)}
            onCancelFiatWithdrawal={() =>
              void dispatch(cancelFiatWithdrawal({ id: withdrawal.id, currency: toLowerCase(withdrawal.currency) }))
            }
            onUpdateFiatWithdrawal={() =>
              void dispatch(openUpdateFiatWithdrawalDialog({ editingWithdrawalDetails: withdrawal.id }))
            }
            onConfirmFiatWithdrawal={() =>
              stateGo({ type: 'root.actionConfirmationConfirm', payload: { id: withdrawal.action_confirmation_id } })
            }
          />
        )}
        subscribe={subscribeFiatWithdrawalChannel}
        unsubscribe={unsubscribeFiatWithdrawalChannel}
        onLoad={wanted => void dispatch(loadFiatWithdrawals(wanted))}
      />
      {edited && (
        <CreateAccountDialog
          isOpened
          currency={toLowerCase(edited.currency)}
          withdrawalType={edited.withdrawal_type}
          fiatWithdrawal={edited}
        />
      )}
    </>
  );
}
