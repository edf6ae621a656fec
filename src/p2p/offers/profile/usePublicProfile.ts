/*
 * Loads a trader's public profile and hands it out with the error and a way to load again.
 */
import { useCallback, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { loadPublicProfile } from './actions';
import { selectProfileSummary } from './slices';

/** Who a trader is to others, loaded when somebody looks. */
export function usePublicProfile(username: string) {
  const dispatch = useDispatch();
  const { publicProfile, errorPublicProfile: error } = useSelector(selectProfileSummary);
  // Stable for one username; a new function at each render would make the effect below load
  // without end.
  const load = useCallback(() => dispatch(loadPublicProfile({ username })), [dispatch, username]);
  useEffect(() => void load(), [load]);
  // The store may still hold the trader looked at before, who is not handed out under this name.
  return { profile: publicProfile?.username === username ? publicProfile : undefined, error, load };
}
