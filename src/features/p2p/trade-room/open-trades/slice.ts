import { useEffect } from 'react';
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import { selectActiveTradesCount } from '@/core/session';
import { defineSlice, type RootState } from '@/core/store';
import { loadOpenTrades, loadOpenTradesSuccess } from '../actions';
import { isTradeClosed } from '../model/status';
import { selectTradeByRefValue } from '../state/trade';

/** Which trades were open when the servers were asked last, newest first. How they stand now, each trade itself says. */
export const openTradesSlice = defineSlice({
  key: 'openTrades',
  initial: { refs: [] as string[] },
  on: on => on(loadOpenTradesSuccess, (_, refs) => ({ refs })),
  resetAtLogout: true,
});

const selectOpenTrades = (state: RootState) =>
  openTradesSlice.select(state).refs.flatMap(ref => {
    const one = selectTradeByRefValue(ref)(state);
    return one && !isTradeClosed(one.trade.status) ? [one] : [];
  });

export const useOpenTrades = () => useSelector(selectOpenTrades, shallowEqual);

/** The same, asked for now and whenever their number changes. */
export function useFreshOpenTrades() {
  const dispatch = useDispatch();
  const count = useSelector(selectActiveTradesCount);
  useEffect(() => void dispatch(loadOpenTrades()), [dispatch, count]);
  return useOpenTrades();
}
