import { useCallback, useContext, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useUpdate } from '@/core/hooks';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { loadPublicProfile } from './actions';
import { selectProfileSummary } from './slices';

/** Who a trader is to others, loaded when somebody looks. */
export function usePublicProfile(username: string) {
  const dispatch = useDispatch();
  const { publicProfile, errorPublicProfile: error } = useSelector(selectProfileSummary);
  const load = useCallback(() => dispatch(loadPublicProfile({ username })), [dispatch, username]);
  useEffect(() => void load(), [load]);
  const profile = publicProfile?.username === username ? publicProfile : undefined;
  // On the phone another trader may have been looked at above this screen.
  const isInFront = useContext(FocusedContext);
  useUpdate(() => {
    if (isInFront && !profile) load();
  }, [isInFront]);
  return { profile, error, load };
}
