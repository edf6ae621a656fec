import { useContext, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useIntervalEffect } from '@/core/hooks';
import { useIsLoggedIn } from '@/core/session';
import { useMissedMessages } from '@/core/socket';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { loadLendingReserves } from '../actions';
import { lendingAssetList } from '../slice';
import { fetchMyAssetList } from './actions';
import { myAssetList } from './slice';

/** In ms. So often the pool adds interest to what it tells. */
const UPDATED_EVERY = 10_000;

/** Keeps the pool, and what the user has there, as they stand, for as long as the screen is in front. */
export function useLivePosition() {
  const dispatch = useDispatch();
  const isLoggedIn = useIsLoggedIn();
  const isInFront = useContext(FocusedContext);
  const { loading } = useSelector(lendingAssetList.select);
  const load = (isQuiet: boolean) => {
    if (!loading) dispatch(loadLendingReserves()); // the store asks for them itself at first
    if (isLoggedIn) dispatch(fetchMyAssetList({ isQuiet }));
  };
  useEffect(() => {
    if (isInFront) load(false);
  }, [isInFront, isLoggedIn]);
  useIntervalEffect(() => load(true), { interval: UPDATED_EVERY, shouldRunEffect: isInFront }, [isLoggedIn]);
  useMissedMessages(() => load(true));
  return { ...useSelector(myAssetList.select), reload: () => load(false) };
}
