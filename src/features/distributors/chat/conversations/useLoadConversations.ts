import { useCallback } from 'react';
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import type { RootState } from '@/core/store';
import type { Conversation } from '../records';
import { loadConversations } from './actions';
import { conversations as slice } from './slice';

const none: Conversation[] = [];

/** The list of conversations, as far as it was asked for. */
export function useLoadConversations() {
  const dispatch = useDispatch();
  const { conversations = none, fetchLoading: loading, fetchError: error } = useSelector(slice.select);
  const meta = useSelector((state: RootState) => slice.select(state).meta, shallowEqual);
  return {
    loadConversations: useCallback((next: { page: number }) => void dispatch(loadConversations(next)), [dispatch]),
    loading,
    error,
    conversations,
    meta,
    /** There is something to show, or it is known that there is nothing. */
    loaded: conversations.length > 0 || Boolean(meta && !loading && !error),
  };
}
