import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { Location, RouteAction } from '@/core/location/records';
import { useRouteLocation } from '@/navigation/location/hooks';
import { selectLocationForGoingBack } from '../slice';
import { storePreviousLocation } from './actions';

/** Courses and their lessons lead back to the list of courses: nobody came from there to begin with. */
const isOfTraining = ({ type }: Partial<Location>) => /^root\.mlm/.test(type ?? '');

/** The page from where somebody came to learn, however many lessons they have read since. */
export function useWayBack(): RouteAction | undefined {
  const dispatch = useDispatch();
  const { prev } = useRouteLocation();
  useEffect(() => {
    if (prev?.type && !isOfTraining(prev)) dispatch(storePreviousLocation(prev));
  }, [prev, dispatch]);
  const { type, payload, query } = useSelector(selectLocationForGoingBack);
  return type ? { type, payload, query } : undefined;
}
