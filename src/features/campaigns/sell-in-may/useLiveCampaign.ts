import { useContext, useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { updateCampaign } from './actions';

/** Each piece of news is a new record: what is followed is known by its id. */
export function useLiveCampaign(id?: number) {
  const dispatch = useDispatch();
  const isInFront = useContext(FocusedContext);
  useEffect(() => {
    if (id === undefined || !isInFront) return;
    dispatch(updateCampaign.subscribe({ id }));
    return () => void dispatch(updateCampaign.unsubscribe());
  }, [id, isInFront, dispatch]);
}
