import { useEffect, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useUpdate } from '@/core/hooks';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { withSimpleLoading } from '@/ui/shared/withSimpleLoading';
import { loadMissionOfferForEdit } from './actions';
import { MissionOfferEdit } from './MissionOfferEdit';
import { editMissionOffer } from './slice';

const Form = withSimpleLoading(MissionOfferEdit, { skeleton: <Skeleton rows={8} rowHeight={72} />, isPage: true });

/**
 * Begins with the offer as it stands at the server, not as it was seen last. From then on the form stays, whatever becomes
 * of what it sends.
 */
export function MissionOfferEditLoader({ id }: { id: string }) {
  const dispatch = useDispatch();
  const { data, loading, error } = useSelector(editMissionOffer.select);
  const [isLoaded, setLoaded] = useState(false);
  const load = () => void dispatch(loadMissionOfferForEdit({ id }));
  useEffect(load, []);
  useUpdate(() => {
    if (!loading && !error) setLoaded(true);
  }, [loading]);

  // On the phone another offer can be edited above this one. What is written here waits below it.
  const held = useRef<typeof data>(null);
  if (isLoaded && String(data?.id) === id) held.current = data;
  const offer = held.current;
  const waiting = { loading, error: error?.message, notFound: error?.status === 404 };
  return <Form missionOffer={offer} loaded={offer !== null} onReload={load} {...(!offer && waiting)} />;
}
