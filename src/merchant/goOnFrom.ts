import { put, select } from 'typed-redux-saga';
import { selectLocation } from '@/core/location';
import { stateGo } from '@/core/location/actions';

/**
 * Opens another page in the place of one that is done with: nobody comes back to a form that was sent. Whoever has left
 * it meanwhile stays where they are.
 */
export function* goOnFrom(page: string, type: string, payload: object = {}) {
  if ((yield* select(selectLocation)).type === page)
    yield* put(stateGo({ type, payload: { ...payload, redirect: true } }));
}
