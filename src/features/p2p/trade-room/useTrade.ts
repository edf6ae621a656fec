import { useContext, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { useChatInFront } from '../chat/conversation/useChatInFront';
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
 * One trade for a screen: loaded, followed live as long as the screen is in front, and looked at again each time it comes
 * back to the front. It is the trade that all views of the trade room speak of.
 */
export function useTrade(ref: string, from_list?: unknown) {
  const dispatch = useDispatch();
  const isFocused = useContext(FocusedContext);
  const entry = useSelector(selectTradeByRef(ref));
  const isKnown = Boolean(entry?.trade);

  // A screen behind others does not listen: the servers then tell the reader in a notification.
  useEffect(() => {
    if (!isFocused) return;
    dispatch(subscribeTradeChannel(ref));
    return () => void dispatch(unsubscribeTradeChannel(ref));
  }, [dispatch, ref, isFocused]);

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

/** What is written in a trade, followed live as long as the screen that shows it is in front. */
export function useTradeMessages(ref: string) {
  const dispatch = useDispatch();
  const thread = useSelector(selectTradeThread(ref));
  const onLoad = () => void dispatch(loadMessage(ref));
  useChatInFront(ref, {
    thread,
    load: onLoad,
    follow: () => void dispatch(subscribeMessageChange(ref)),
    leave: () => void dispatch(unsubscribeMessageChange(ref)),
  });
  return { ...thread, onLoad };
}
