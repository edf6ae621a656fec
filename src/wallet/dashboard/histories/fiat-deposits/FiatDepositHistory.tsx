/*
 * Shows the deposits of one money wallet, with paging, live updates and the dialog for proof of
 * ownership. FiatDepositHistory reads the slice and makes the load function; FiatDepositList draws
 * the page and calls it back for paging and retries. The slice holds the deposits of one currency
 * at a time, so they are checked against the wanted one before use.
 */
import { useDispatch, useSelector } from 'react-redux';
import { toLowerCase } from '@/core/amounts';
import { translate } from '@/i18n';
import { type LoadedList, withLoading } from '@/navigation';
import { useLiveList } from '@/navigation/location/useLiveList';
import { LoadFailed } from '@/ui/shared';
import type { FiatDeposit } from '@/wallet/fiat/deposit/records';
import type { HistoryProps } from '../history-list/historyProps';
import { WalletHistoryList } from '../history-list/WalletHistoryList';
import {
  loadFiatDeposits,
  openOwnershipProofDialog,
  subscribeFiatDepositChanges,
  unsubscribeFiatDepositChanges,
} from './actions';
import { FiatDepositItem } from './FiatDepositItem';
import { OwnershipProof } from './OwnershipProof';
import { selectFiatDepositHistory } from './slice';

type Props = Pick<HistoryProps, 'coinCurrency'>;

interface ListProps extends LoadedList, Props {
  fiatDeposits: FiatDeposit[];
  isLoading: boolean;
  hasFailed: boolean;
}

/**
 * Made once at module level; wrapping inside the component would give a new type on each render
 * and mount the list again.
 */
const FiatDepositList = withLoading({ displayWhileLoading: true, maxPageSize: 5 })((props: ListProps) => {
  const { coinCurrency, fiatDeposits, isLoading, hasFailed, onLoad } = props;
  // A row only dispatches the request for the dialog. The single OwnershipProof beside the list
  // serves all rows.
  const dispatch = useDispatch();
  return (
    <WalletHistoryList
      currency={coinCurrency}
      items={fiatDeposits}
      keyOf={({ id }) => id}
      loading={isLoading}
      failure={hasFailed && <LoadFailed message={translate('fetching_data_error')} onReload={() => onLoad({})} />}
      emptyMessageKey="no_deposits"
      renderItem={fiatDeposit => (
        <FiatDepositItem
          fiatDeposit={fiatDeposit}
          openOwnershipProofDialog={deposit => void dispatch(openOwnershipProofDialog(deposit))}
        />
      )}
    />
  );
});

/** What was paid into a money wallet, page by page and live. */
export function FiatDepositHistory({ coinCurrency }: Props) {
  const dispatch = useDispatch();
  const { currency, loading, errorLoading, fiatDeposits, meta } = useSelector(selectFiatDepositHistory);
  // The slice's currency is compared in lower case, so "VND" matches "vnd". After a switch of
  // wallets this is false until the slice follows: the old rows and their paging are held back,
  // and the list counts as loading.
  const isOwn = currency === toLowerCase(coinCurrency);
  // The currency is spread in last, so no parameter from paging or a reload can replace it.
  const load = (params: object) => void dispatch(loadFiatDeposits({ ...params, currency: coinCurrency }));
  useLiveList({
    subscribe: subscribeFiatDepositChanges,
    unsubscribe: unsubscribeFiatDepositChanges,
    reload: load,
  });
  // The error text goes to withLoading only if the slice still has deposits, whereas hasFailed
  // follows each failure and brings up the retry in the list.
  return (
    <>
      <FiatDepositList
        coinCurrency={coinCurrency}
        fiatDeposits={isOwn ? fiatDeposits : []}
        meta={isOwn ? meta : undefined}
        error={errorLoading && fiatDeposits.length > 0 ? translate('fetching_data_error') : null}
        isLoading={!isOwn || loading}
        hasFailed={errorLoading}
        onLoad={load}
      />
      <OwnershipProof />
    </>
  );
}
