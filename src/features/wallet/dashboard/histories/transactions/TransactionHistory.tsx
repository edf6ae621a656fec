/*
 * Loads a wallet's transactions page by page and keeps them live. The store supplies the ids and
 * the meta, whose pusher_channel names what to subscribe to, so the subscription can start only
 * after a list has loaded.
 */
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useMissedMessages } from '@/core/socket';
import { useOpenPage } from '@/navigation';
import type { HistoryProps } from '../history-list/historyProps';
import { pagedHistory } from '../history-list/pagedHistory';
import { loadTransactionList, subscribeTransactionChanges, unsubscribeTransactionChanges } from './actions';
import { selectTransactionHistory } from './slice';
import { WalletHistoryTransactionItem } from './WalletHistoryTransactionItem';

type Props = Pick<HistoryProps, 'coinCurrency'>;

/**
 * Made once, since a new component type on each render would make React mount the list afresh.
 */
const TransactionPages = pagedHistory<number>();

/** Everything that moved in one wallet, newest first; what happens meanwhile comes on top. */
export function TransactionHistory({ coinCurrency }: Props) {
  const dispatch = useDispatch();
  const { loading, error, transactionIds, meta: lastMeta } = useSelector(selectTransactionHistory);
  // Holding back the old meta also keeps the effect below from subscribing to the previous list's
  // channel.
  const meta = useHasLoaded(loading, error) ? lastMeta : undefined;
  const page = useOpenPage();
  const load = (params: object) => void dispatch(loadTransactionList({ ...params, coinCurrency }));
  // Missed messages are made up for by loading the open page again.
  useMissedMessages(() => load({ page }));
  useEffect(() => {
    if (meta?.pusher_channel) dispatch(subscribeTransactionChanges(meta.pusher_channel));
  }, [meta?.pusher_channel]);
  useEffect(() => () => void dispatch(unsubscribeTransactionChanges()), []);
  return (
    <TransactionPages
      currency={coinCurrency}
      items={transactionIds}
      emptyMessageKey="no_changes"
      renderItem={id => <WalletHistoryTransactionItem transactionId={id} coinCurrency={coinCurrency} />}
      meta={meta}
      isLoading={loading}
      failure={error}
      onLoad={load}
    />
  );
}

/** Whether a list has come since the page was opened. Until then the store still knows pages and channel of the last one. */
function useHasLoaded(loading: boolean, error: string | null) {
  const [step, setStep] = useState<'opened' | 'loading' | 'loaded'>('opened');
  // An idle store looks the same before loading as after it, so loading must be seen to start
  // before its end counts. A failed load stays at 'loading' until a later one succeeds.
  if (step === 'opened' && loading) setStep('loading');
  if (step === 'loading' && !loading && error === null) setStep('loaded');
  return step === 'loaded';
}
