import { useContext, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import {
  loadMessage,
  loadTrade,
  subscribeMessageChange,
  subscribeTradeChannel,
  unsubscribeMessageChange,
  unsubscribeTradeChannel,
} from './actions';
import { selectTradeByRef, selectTradeThread } from './state';

/**
 * One trade for a screen: loaded, followed live as long as the screen is there, and looked at again each time it comes
 * back to the front. It is the trade that all views of the trade room speak of.
 */
export function useTrade(ref: string, from_list?: unknown) {
  const dispatch = useDispatch();
  const isFocused = useContext(FocusedContext);
  const entry = useSelector(selectTradeByRef(ref));
  const isKnown = Boolean(entry?.trade);

  useEffect(() => {
    dispatch(subscribeTradeChannel(ref));
    return () => void dispatch(unsubscribeTradeChannel(ref));
  }, [dispatch, ref]);

  useEffect(() => {
    if (isFocused) dispatch(loadTrade({ ref, from_list, silent: isKnown }));
  }, [dispatch, ref, isFocused]);

  return {
    tradeWithRole: entry?.trade ?? undefined,
    fetchLoading: entry?.fetching ?? !entry,
    fetchError: entry?.fetchingError ?? false,
    isMissing: entry?.isMissing ?? false,
    mayBeOld: entry?.mayBeOld ?? false,
    onLoad: () => void dispatch(loadTrade({ ref, from_list })),
  };
}

/** What is written in a trade, followed live as long as a screen shows it. */
export function useTradeMessages(ref: string) {
  const dispatch = useDispatch();
  const thread = useSelector(selectTradeThread(ref));
  const isKnown = Boolean(thread.messages && !thread.fetchError);
  const onLoad = () => void dispatch(loadMessage(ref));
  useEffect(() => {
    dispatch(subscribeMessageChange(ref));
    // What another screen shows already stays: its news come by themselves.
    if (!isKnown) onLoad();
    return () => void dispatch(unsubscribeMessageChange(ref));
  }, [dispatch, ref]);
  return { ...thread, onLoad };
}
