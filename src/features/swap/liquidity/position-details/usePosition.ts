import { useContext, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { useLivePools } from '../../live-market';
import {
  fetchAmmPosition,
  harvestAmmPosition,
  removeAmmPosition,
  subscribeAmmPositionUpdates,
  unsubscribeAmmPositionUpdates,
} from './actions';
import { ammPositionDetails } from './slice';

/** The position that the page's address names, live, with the price of its pool. */
export function usePosition(ref: string) {
  const dispatch = useDispatch();
  const { ammPosition, loading, error } = useSelector(ammPositionDetails.select);
  useLivePools();
  const load = () => void dispatch(fetchAmmPosition(ref));
  const isInFront = useContext(FocusedContext);
  useEffect(() => {
    if (!isInFront || !ref) return;
    dispatch(subscribeAmmPositionUpdates(ref));
    load();
    return () => void dispatch(unsubscribeAmmPositionUpdates(ref));
  }, [dispatch, ref, isInFront]);
  // The store may still hold the one that was open before.
  const position = ammPosition?.ref === ref ? ammPosition : undefined;
  return {
    position,
    loading,
    error,
    load,
    remove: () => void dispatch(removeAmmPosition(ref)),
    harvest: () => void dispatch(harvestAmmPosition(ref)),
  };
}
