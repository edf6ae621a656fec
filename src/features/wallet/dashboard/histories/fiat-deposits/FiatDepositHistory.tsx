/*
 * Joins the deposits in the store to the shared money list and puts the proof dialog beside it.
 * `MoneyHistory` gets the rows and the actions that load and follow them. A row's button only
 * dispatches the opening action with its deposit; the dialog then reads that deposit from the
 * slice.
 */
import { useDispatch, useSelector } from 'react-redux';
import type { HistoryProps } from '../history-list/historyProps';
import { MoneyHistory } from '../history-list/MoneyHistory';
import {
  loadFiatDeposits,
  openOwnershipProofDialog,
  subscribeFiatDepositChanges,
  unsubscribeFiatDepositChanges,
} from './actions';
import { FiatDepositItem } from './FiatDepositItem';
import { OwnershipProof } from './OwnershipProof';
import { fiatDepositHistory } from './slice';

/** What was paid into a money wallet. */
export function FiatDepositHistory({ coinCurrency }: Pick<HistoryProps, 'coinCurrency'>) {
  const dispatch = useDispatch();
  // All fields but the deposits go on as `shown`, so a field added to the slice reaches
  // `MoneyHistory` too.
  const { fiatDeposits, ...shown } = useSelector(fiatDepositHistory.select);
  return (
    <>
      <MoneyHistory
        {...{ coinCurrency, shown }}
        payments={fiatDeposits}
        emptyMessageKey="no_deposits"
        renderItem={fiatDeposit => (
          <FiatDepositItem
            fiatDeposit={fiatDeposit}
            openOwnershipProofDialog={deposit => void dispatch(openOwnershipProofDialog(deposit))}
          />
        )}
        subscribe={subscribeFiatDepositChanges}
        unsubscribe={unsubscribeFiatDepositChanges}
        onLoad={wanted => void dispatch(loadFiatDeposits(wanted))}
      />
      <OwnershipProof />
    </>
  );
}
