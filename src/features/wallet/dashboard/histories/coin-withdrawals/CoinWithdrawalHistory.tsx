/*
 * Shows the withdrawals or the gifts of one coin, with the kind taken from the URL query and the
 * data from a slice that holds one list at a time. Switching the kind rewrites the query, which
 * changes the filter given to the paged list; its load requests come back through load, which
 * picks the matching action. Live updates reload by the same path. Until the store holds the list
 * for this coin and kind, the view counts as loading.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { updateUrlQuery, useLocationQuery, useRouteLocation } from '@/navigation';
import { useLiveList } from '@/navigation/location/useLiveList';
import { Alert } from '@/ui/classic';
import type { SentCoin } from '../../../coin/withdrawal/standing';
import type { HistoryProps } from '../history-list/historyProps';
import { pagedHistory } from '../history-list/pagedHistory';
import {
  fetchCoinGifts,
  hideDownloadWithdrawals,
  loadWithdrawalList,
  requestDownloadWithdrawals,
  subscribeWithdrawalChanges,
  unSubscribeWithdrawalChanges,
} from './actions';
import { KindSwitch } from './KindSwitch';
import type { WithdrawalKind } from './records';
import { coinWithdrawalHistory } from './slice';
import { WithdrawalRow } from './WithdrawalRow';

/**
 * Created once, outside the component: made during render it would be a new component type each
 * time, and React would remount the list.
 */
const WithdrawalPages = pagedHistory<SentCoin>();

/** What left a coin's wallet, live. The address says whether that is withdrawals or gifts. */
export function CoinWithdrawalHistory({ coinCurrency }: Pick<HistoryProps, 'coinCurrency'>) {
  const dispatch = useDispatch();
  const location = useRouteLocation();
  const { type } = useLocationQuery();
  // Only "coin_gift" selects gifts; a missing or unfamiliar type in the address falls back to
  // withdrawals.
  const kind: WithdrawalKind = type === 'coin_gift' ? type : 'coin_withdrawal';
  const state = useSelector(coinWithdrawalHistory.select);
  const { shown, loading, error, coinWithdrawals, coinGifts, meta, downloadNoticeType } = state;
  // Until this list is asked for, the store holds the one before.
  const isOwn = shown?.kind === kind && shown.coin === coinCurrency;
  // With BTC gifts in the store and BTC withdrawals asked for, this is empty, and below the meta
  // and the error are held back too, so nothing of the other list shows under this heading.
  const withdrawals = isOwn ? [...coinWithdrawals, ...coinGifts] : [];

  // The type in params decides, not the kind above: whatever is not "coin_gift" loads withdrawals.
  // The two actions name the coin differently, coin_currency and coinCurrency.
  const load = (params: { page?: number; type?: string }) =>
    void dispatch(
      params.type === 'coin_gift'
        ? fetchCoinGifts({ ...params, coin_currency: coinCurrency })
        : loadWithdrawalList({ ...params, coinCurrency }),
    );
  useLiveList({
    subscribe: subscribeWithdrawalChanges,
    unsubscribe: unSubscribeWithdrawalChanges,
    // The kind is added explicitly; without it a reload while gifts are open would fetch
    // withdrawals.
    reload: ({ page }) => load({ page, type: kind }),
  });
  // Does nothing on mount; the returned cleanup clears the download notice on leaving, so it does
  // not greet the user on the next visit.
  useEffect(() => () => void dispatch(hideDownloadWithdrawals()), [dispatch]);

  return (
    <WithdrawalPages
      currency={coinCurrency}
      filters={{ type: kind }}
      items={withdrawals}
      keyOf={({ id }) => id}
      emptyMessageKey={kind === 'coin_gift' ? 'no_coin_gifts' : 'no_coin_withdrawals'}
      renderItem={sent => <WithdrawalRow withdrawal={sent} />}
      meta={isOwn ? meta : undefined}
      isLoading={!isOwn || loading}
      failure={isOwn ? error : ''}
      onLoad={load}
      selectedWithdrawalType={kind}
      onRequestDownloadWithdrawals={request => void dispatch(requestDownloadWithdrawals(request))}
      above={
        <>
          <KindSwitch kind={kind} onChange={next => updateUrlQuery(location, 'type', next)} />
          {downloadNoticeType !== '' && (
            <Alert variant="success" dismissible onDismiss={() => void dispatch(hideDownloadWithdrawals())}>
              {translate('history_file_requested')}
            </Alert>
          )}
        </>
      }
    />
  );
}
