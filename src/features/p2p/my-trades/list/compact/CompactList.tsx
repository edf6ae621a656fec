/*
 * Holds the state behind the compact list of trades and leaves the drawing to TradeListView. The
 * tab comes in from outside, while the searched ref lives here and is mirrored in the address.
 * Together they decide which status is loaded through useTradesTab, and the trades that come back
 * are sorted with the most urgent first.
 */
import { useCallback, useMemo, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { selectActiveTradesCount } from '@/core/session';
import { translate } from '@/i18n';
import { updateUrlQuery, useRouteLocation } from '@/navigation';
import { mostUrgentFirst } from '../../../trade-room';
import { useOwnTabs } from '../../own-tabs';
import { fetchMyTrades } from '../actions';
import { ALL_TABS, type TradeTab } from '../records';
import { useTradesTab } from '../useTradesTab';
import { TradeListView } from './TradeListView';

/** Nobody should have to turn a page to see what waits for them. */
const PER_PAGE: Record<string, number> = { active: 50 };

export function CompactList({ tradeStatus }: { tradeStatus: string }) {
  const dispatch = useDispatch();
  const { tabItems, goTo } = useOwnTabs();
  // The address remembers the search for whoever comes back from a trade that was found.
  const location = useRouteLocation();
  const [ref, setRef] = useState(location.query.ref ? String(location.query.ref) : undefined);
  // A search looks through all tabs, whichever one is chosen. The chosen tab is still passed on as
  // currentStatus, so it is in force again once the search is cleared.
  const shownStatus = ref ? ALL_TABS : tradeStatus;
  const { tradesWithRoles, loading, error, meta, onLoad } = useTradesTab(shownStatus);
  // Whoever returns to an address with a ref finds the search box open.
  const [toggleSearch, setToggleSearch] = useState(ref !== undefined);
  // State and address must change together, or coming back would restore an old search. Called
  // without a text, it clears both.
  const search = (wanted?: string) => {
    setRef(wanted);
    updateUrlQuery(location, 'ref', wanted);
  };

  const activeCount = useSelector(selectActiveTradesCount);
  // A count of 0 turns into an empty text and is filtered out, so the chip carries the bare word,
  // while a count of 3 adds " · 3".
  const filterStatus = useMemo(
    () => [
      { value: 'active' as const, title: [translate('pending'), activeCount || ''].filter(Boolean).join(' · ') },
      { value: 'disputed' as const, title: translate('disputed') },
      { value: 'completed' as const, title: translate('completed') },
      { value: 'closed' as const, title: translate('cancelled') },
    ],
    [activeCount],
  );
  return (
    <TradeListView
      tabItems={tabItems}
      currentTab="root.dashboard.escrow.trades"
      onTabChange={goTo}
      filterStatus={filterStatus}
      currentStatus={tradeStatus}
      onStatusChange={useCallback((value: TradeTab) => goTo('root.dashboard.escrow.trades', value), [goTo])}
      onDownloadTrades={useCallback(() => void dispatch(fetchMyTrades({ tradeStatus })), [dispatch, tradeStatus])}
      toggleSearch={toggleSearch}
      onToggleSearch={() => {
        setToggleSearch(!toggleSearch);
        // Closing the box drops the search as well. When it opens there is no ref yet, and the
        // address stays untouched.
        if (ref) search();
      }}
      searchText={ref}
      onSearchTextChange={text => search(text.trim() || undefined)}
      filters={{ tradeStatus: shownStatus, ref, per_page: PER_PAGE[shownStatus] }}
      tradeItems={useMemo(() => tradesWithRoles && mostUrgentFirst(tradesWithRoles), [tradesWithRoles])}
      loading={loading}
      error={error}
      meta={meta}
      onLoad={onLoad}
    />
  );
}
