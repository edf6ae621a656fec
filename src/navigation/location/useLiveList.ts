import { useContext, useLayoutEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useUpdate } from '@/core/hooks';
import { useMissedMessages } from '@/core/socket';
import type { ActionCreator } from '@/core/store/action';
import { FocusedContext } from './FocusedContext';
import { useOpenPage } from './useOpenPage';

interface LiveList {
  subscribe: ActionCreator<[]>;
  unsubscribe: ActionCreator<[]>;
  /** Loads the open page anew. The first time the list does it itself. */
  reload(open: { page: number }): void;
}

/** Keeps a list as it stands at the servers, for as long as its screen is in front. */
export function useLiveList({ subscribe, unsubscribe, reload }: LiveList) {
  const dispatch = useDispatch();
  const isFocused = useContext(FocusedContext);
  const page = useOpenPage();
  // Before the list loads: nothing can come between the two.
  useLayoutEffect(() => {
    if (!isFocused) return;
    dispatch(subscribe());
    return () => void dispatch(unsubscribe());
  }, [isFocused, dispatch]);
  useUpdate(() => {
    if (isFocused) reload({ page });
  }, [isFocused]);
  // A covered screen loads anew when it comes back.
  useMissedMessages(() => {
    if (isFocused) reload({ page });
  });
}
