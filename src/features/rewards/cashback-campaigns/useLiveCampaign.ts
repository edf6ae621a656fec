import { useContext, useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useMissedMessages } from '@/core/socket';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import type { CampaignActions } from './campaignActions';

/** Loads a campaign and follows it, as long as its box is on the screen. Each piece of news is a new record, known by its id. */
export function useLiveCampaign({ load, update }: CampaignActions, id?: number) {
  const dispatch = useDispatch();
  const isInFront = useContext(FocusedContext);
  const ask = () => void dispatch(load.request());
  useEffect(() => {
    if (!isInFront) return;
    if (id === undefined) return ask();
    dispatch(update.subscribe({ id }));
    return () => void dispatch(update.unsubscribe());
  }, [id, isInFront]);
  useMissedMessages(ask);
}
