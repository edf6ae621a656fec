import { useCallback, useContext, useEffect, useId } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useUpdate } from '@/core/hooks';
import { selectActiveTradesCount } from '@/core/session';
import { useMissedMessages } from '@/core/socket';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { isTradeClosed } from '../../trade-room';
import { followMyTrades, loadMyTrades, refreshMyTrades } from './actions';
import type { TradesRequest } from './records';
import { selectTradesEntry, type TradesEntry } from './slice';

const isThere = ({ tradesWithRoles, filters }: TradesEntry, { ref, page }: Partial<TradesRequest>) =>
  tradesWithRoles !== null && filters.ref === ref && filters.page === page;

/** The trades of a tab, kept right as long as the screen is in front: by their own news, by new trades, after a cut line. */
export function useTradesTab(tradeStatus: string) {
  const dispatch = useDispatch();
  const entry = useSelector(selectTradesEntry(tradeStatus));
  const isFocused = useContext(FocusedContext);
  const refresh = () => void (isFocused && dispatch(refreshMyTrades({ tradeStatus })));
  useMissedMessages(refresh);
  useUpdate(refresh, [useSelector(selectActiveTradesCount), isFocused]);

  const listId = useId();
  const open = (entry.tradesWithRoles ?? []).filter(({ trade }) => !isTradeClosed(trade.status));
  const refs = isFocused ? open.map(({ trade }) => trade.ref).join() : '';
  useEffect(() => {
    if (!refs) return;
    dispatch(followMyTrades({ listId, tradeStatus, refs: refs.split(',') }));
    return () => void dispatch(followMyTrades({ listId, tradeStatus, refs: [] }));
  }, [dispatch, listId, tradeStatus, refs]);

  const onLoad = useCallback(
    (request: Partial<TradesRequest>) =>
      // Whoever comes back sees at once what was there, and what is newer as soon as it comes.
      void dispatch(loadMyTrades({ ...request, tradeStatus, hideLoading: isThere(entry, request) })),
    [dispatch, tradeStatus, entry],
  );
  return {
    ...entry,
    loading: entry.loading || (entry.tradesWithRoles === null && entry.error === null),
    onLoad,
  };
}
