/*
 * Gives the search field what it needs: the state of the last search, a function to start another,
 * and the name of the open chat, which comes from the address and not from the store.
 */
import { useDispatch, useSelector } from 'react-redux';
import { useFromLocation } from '@/navigation/location/PageLocation';
import { searchMlmUsers } from './actions';
import { mlmUsers } from './slice';

/**
 * Shared by all renders, so an absent list does not become a new array each time.
 */
const none: string[] = [];

export function useSearchMlmUsers() {
  const dispatch = useDispatch();
  const { mlmUsernames = none, fetchLoading: loading, fetchError: error } = useSelector(mlmUsers.select);
  return {
    /** With whom the user writes now. */
    mlmUsername: useFromLocation(({ payload }) => payload.mlmUsername as string | undefined),
    mlmUsernames,
    searchMlmUsers: (what: { searchString: string }) => void dispatch(searchMlmUsers(what)),
    loading,
    error,
  };
}
