import { useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useMissedMessages } from '@/core/socket';
import { type LoadedList, withLoading } from '@/navigation';
import { LoadFailed } from '@/ui/shared';
import { WalletHistoryList } from '../history-list/WalletHistoryList';
import { loadTransactionList, subscribeTransactionChanges, unsubscribeTransactionChanges } from './actions';
import { selectTransactionHistory } from './slice';
import { WalletHistoryTransactionItem } from './WalletHistoryTransactionItem';

interface Props {
  /** A coin or the user's money. */
  coinCurrency: string;
}

interface ListProps extends LoadedList, Props {
  transactionIds: number[];
  failure: string | null;
}

const TransactionList = withLoading({ displayWhileLoading: true })(
  ({ transactionIds, loading, failure, coinCurrency, onLoad }: ListProps) => (
    <WalletHistoryList
      items={transactionIds}
      loading={loading}
      failure={failure !== null && <LoadFailed message={failure} onReload={() => onLoad({})} />}
      emptyMessageKey="no_changes"
      currency={coinCurrency}
      renderItem={id => <WalletHistoryTransactionItem transactionId={id} coinCurrency={coinCurrency} />}
    />
  ),
);

/** Everything that moved in one wallet, newest first; what happens meanwhile comes on top. */
export function TransactionHistory({ coinCurrency }: Props) {
  const dispatch = useDispatch();
  const { loading, error, transactionIds, meta } = useSelector(selectTransactionHistory);
  const load = (params: object) => void dispatch(loadTransactionList({ ...params, coinCurrency }));
  useMissedMessages(() => load({ page: meta.current_page }));
  useChanges(loading, error ? undefined : meta.pusher_channel);
  return <TransactionList {...{ coinCurrency, loading, transactionIds, meta }} failure={error} onLoad={load} />;
}

/** Follows the channel of this visit's list: until that one is loaded, the store still names the channel of the last. */
function useChanges(loading: boolean, channel?: string) {
  const dispatch = useDispatch();
  const step = useRef<'opened' | 'loading' | 'subscribed'>('opened');
  useEffect(() => {
    if (loading) {
      if (step.current === 'opened') step.current = 'loading';
    } else if (step.current === 'loading' && channel) {
      step.current = 'subscribed';
      dispatch(subscribeTransactionChanges(channel));
    }
  }, [dispatch, loading, channel]);
  useEffect(() => () => void dispatch(unsubscribeTransactionChanges()), [dispatch]);
}
