import { useContext, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useCurrentUser } from '@/core/session';
import { useMissedMessages } from '@/core/socket';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import type { MissionOffer } from '../records';
import {
  loadMissionOffer,
  subscribeMissionOfferApplicationStatusChange,
  unsubscribeMissionOfferApplicationStatusChange,
} from './actions';
import { missionOfferDetails } from './slice';

/** The offer that the page's address names, live as long as the page is in front. */
export function useLoadMissionOffer(id: string) {
  const dispatch = useDispatch();
  const isInFront = useContext(FocusedContext);
  const { id: reader, username } = useCurrentUser() ?? {};
  const { data, loading, error } = useSelector(missionOfferDetails.select);
  const load = () => void dispatch(loadMissionOffer({ id }));
  useEffect(() => {
    if (!isInFront) return;
    if (reader !== undefined) dispatch(subscribeMissionOfferApplicationStatusChange({ id }));
    load();
    return () => {
      if (reader !== undefined) dispatch(unsubscribeMissionOfferApplicationStatusChange());
    };
  }, [dispatch, id, isInFront, reader]);
  useMissedMessages(load);

  // What is on the screen stays there while something else about it is loaded, or fails.
  const offer = String(data.id) === id ? (data as MissionOffer) : undefined;
  const isOwn = offer !== undefined && offer.username === username;
  return { offer, isOwn, load, loading: !offer && loading, error: offer ? null : error };
}
