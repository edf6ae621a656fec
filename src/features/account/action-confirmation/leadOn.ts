import { call, put, select } from 'typed-redux-saga';
import { selectStateParams } from '@/core/location';
import { stateGo } from '@/core/location/actions';
import type { RouteAction } from '@/core/location/records';
import { isBuilt } from '@/navigation';
import { returnToApp } from '@/platform/openURL';
import { destinations } from './destinations';
import type { ActionConfirmation } from './records';

/** Sends the user from a confirmation to the place of the action, and on to the app that asked for it, if one did. */
export function* leadOn({ status, actionable_type, actionable }: ActionConfirmation, isCancelled = false) {
  const from = yield* select(selectStateParams);
  const destination = destinations[actionable_type];
  const wanted: RouteAction | undefined =
    (isCancelled && destination?.pageAfterCancel?.(actionable)) || destination?.page(actionable, from);
  const { type, payload, query } = wanted && isBuilt(wanted.type) ? wanted : ({ type: 'root.landing' } as RouteAction);
  // The confirmation is over: nobody goes back to it.
  yield* put(stateGo({ type, payload: { ...payload, redirect: true }, query }));
  // Whoever comes back from the app finds that page too.
  if (status === 'confirmed') yield* call(returnToApp, from.redirectUrl);
}
