/*
 * Shows the fiat withdrawals of one currency and keeps them live through a channel subscription.
 * The outer component reads the slice, checks that its content belongs to the currency asked for,
 * and hands rows, paging and the load function to the list. Rows dispatch cancelling and updating,
 * or go to the confirmation page. Starting an update only puts an id into the store; the outer
 * component then finds that withdrawal and opens the account dialog beside the list.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { toLowerCase } from '@/core/amounts';
import { useStateGo } from '@/core/app-state';
import { translate } from '@/i18n';
import { type LoadedList, withLoading } from '@/navigation';
import { useLiveList } from '@/navigation/location/useLiveList';
import { LoadFailed } from '@/ui/shared';
import CreateAccountDialog from '@/wallet/fiat/withdrawal/accounts/dialog';
import type { FiatWithdrawal } from '@/wallet/fiat/withdrawal/records';
import { fiatWithdrawalStatusClass } from '@/wallet/fiat/withdrawal/standing';
import type { HistoryProps } from '../history-list/historyProps';
import { WalletHistoryList } from '../history-list/WalletHistoryList';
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

type Props = Pick<HistoryProps, 'coinCurrency'>;

interface ListProps extends LoadedList, Props {
  fiatWithdrawals: FiatWithdrawal[];
  /**
   * Id of the withdrawal being cancelled; while it is undefined, no row matches and none is marked
   * as cancelling.
   */
  cancelling?: number;
  isLoading: boolean;
  /**
   * Puts the reload offer into the list after a failed load. The separate `error` text is passed
   * only when rows from an earlier load are still in the store.
   */
  hasFailed: boolean;
}

const FiatWithdrawalList = withLoading({ displayWhileLoading: true, maxPageSize: 5 })((props: ListProps) => {
  const { coinCurrency, fiatWithdrawals, cancelling, isLoading, hasFailed, onLoad } = props;
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  const message = translate('fetching_data_error');
  return (
    <WalletHistoryList
      currency={coinCurrency}
      items={fiatWithdrawals}
      keyOf={({ id }) => id}
      loading={isLoading}
      failure={hasFailed && <LoadFailed message={message} onReload={() => onLoad({})} />}
      emptyMessageKey="no_coin_withdrawals"
      renderItem={withdrawal => (
        <FiatWithdrawalListItem
          fiatWithdrawal={withdrawal}
          fiatWithdrawalStatusClass={fiatWithdrawalStatusClass}
          isCancelling={cancelling === withdrawal.id}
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
    />
  );
});

/** What left a money wallet, page by page and live. */
export function FiatWithdrawalHistory({ coinCurrency }: Props) {
  const dispatch = useDispatch();
  const { currency, loading, errorLoading, fiatWithdrawals, meta, cancelling, editingWithdrawalDetails } = useSelector(
    fiatWithdrawalHistory.select,
  );
  // Who leaves in the middle of it is not asked again when they come back.
  useEffect(() => () => void dispatch(cancelUpdateFiatWithdrawal()), [dispatch]);
  // Looked up among the loaded rows, so the dialog needs its withdrawal to be in the current list.
  // With a null id nothing matches and no dialog is rendered.
  const edited = fiatWithdrawals.find(({ id }) => id === editingWithdrawalDetails);
  // The slice is shared by all fiat wallets and keeps its currency in lower case. If it still
  // holds "eur" when "USD" is opened, this is false: the list gets no rows, no paging and a
  // loading state until the load for "usd" has set the new currency.
  const isOwn = currency === toLowerCase(coinCurrency);
  // The currency is spread last, so no paging parameter can replace it. The reload offer passes an
  // empty object, which leaves just the currency.
  const load = (params: object) => void dispatch(loadFiatWithdrawals({ ...params, currency: coinCurrency }));
  useLiveList({
    subscribe: subscribeFiatWithdrawalChannel,
    unsubscribe: unsubscribeFiatWithdrawalChannel,
    reload: load,
  });
  return (
    <>
      <FiatWithdrawalList
        {...{ coinCurrency, cancelling }}
        fiatWithdrawals={isOwn ? fiatWithdrawals : []}
        meta={isOwn ? meta : undefined}
        error={errorLoading && fiatWithdrawals.length > 0 ? translate('fetching_data_error') : null}
        isLoading={!isOwn || loading}
        hasFailed={errorLoading}
        onLoad={load}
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
