import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useMissedMessages } from '@/core/socket';
import { type LoadedList, useOpenPage, withLoading } from '@/navigation';
import { LoadFailed } from '@/ui/shared';
import type { HistoryProps } from '../history-list/historyProps';
import { WalletHistoryList } from '../history-list/WalletHistoryList';
import { loadTransactionList, subscribeTransactionChanges, unsubscribeTransactionChanges } from './actions';
import { selectTransactionHistory } from './slice';
import { WalletHistoryTransactionItem } from './WalletHistoryTransactionItem';

type Props = Pick<HistoryProps, 'coinCurrency'>;

/** The list shows itself whether it is on its way, and what went wrong. */
interface ListProps extends LoadedList, Props {
  transactionIds: number[];
  isLoading: boolean;
  failure: string | null;
}

const TransactionList = withLoading({ displayWhileLoading: true })(
  ({ transactionIds, isLoading, failure, coinCurrency, onLoad }: ListProps) => (
    <WalletHistoryList
      items={transactionIds}
      loading={isLoading}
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
  const { loading, error, transactionIds, meta: lastMeta } = useSelector(selectTransactionHistory);
  const meta = useHasLoaded(loading, error) ? lastMeta : undefined;
  const page = useOpenPage();
  const load = (params: object) => void dispatch(loadTransactionList({ ...params, coinCurrency }));
  useMissedMessages(() => load({ page }));
  useEffect(() => {
    if (meta?.pusher_channel) dispatch(subscribeTransactionChanges(meta.pusher_channel));
  }, [meta?.pusher_channel]);
  useEffect(() => () => void dispatch(unsubscribeTransactionChanges()), []);
  return (
    <TransactionList {...{ coinCurrency, transactionIds, meta }} isLoading={loading} failure={error} onLoad={load} />
  );
}

/** Whether a list has come since the page was opened. Until then the store still knows pages and channel of the last one. */
function useHasLoaded(loading: boolean, error: string | null) {
  const [step, setStep] = useState<'opened' | 'loading' | 'loaded'>('opened');
  if (step === 'opened' && loading) setStep('loading');
  if (step === 'loading' && !loading && error === null) setStep('loaded');
  return step === 'loaded';
}
