/*
 * Turns the data of a tapped notification into one action that opens a page. A link or a path
 * becomes openDeepLink and so waits its turn like any other link. A state reference is first made
 * into an address for the current country, and moves directly if it has none.
 */
import { call, put, select } from 'typed-redux-saga';
import { reportError, sendEventLog } from '@/core/analytics';
import { NativeAppActions } from '@/core/app-state/actions';
import { getApiDomains } from '@/core/env';
import { selectCurrentCountry } from '@/core/location';
import { stateGo } from '@/core/location/actions';
import { buildUrlFromSref, getSrefPayload } from '@/core/location/stateReference';
import type { ActionOf, RootState } from '@/core/store';
import { DeepLinkFactory } from '@/navigation/deep-link';

const { openAppFromNotification, openDeepLink } = NativeAppActions;

/** Somebody tapped a notification: it leads to the page that it is about. */
export function* handleOpenAppFromNotification({ payload }: ActionOf<typeof openAppFromNotification>) {
  try {
    const { uri, path, sref, title } = payload.data ?? {};
    // The first usable one wins: uri, then path, then sref. A path for which DeepLinkFactory
    // builds nothing leaves the turn to sref.
    if (uri) return yield* put(openDeepLink(uri));
    if (path && DeepLinkFactory.build(path)) return yield* put(openDeepLink(path));
    if (sref) yield* openReference(sref);
    // Empty titles are passed over like missing ones.
    const notification_title = payload.title || payload.notification?.title || title || 'null';
    sendEventLog('open_push_notification', { notification_title });
  } catch (error) {
    reportError(error);
  }
}

function* openReference(sref: string) {
  const { activeDomain } = yield* call(getApiDomains);
  const country = yield* select((state: RootState) => selectCurrentCountry(state));
  const { type, payload } = getSrefPayload(sref);
  const address = buildUrlFromSref(activeDomain, type, payload, { country });
  yield* put(address ? openDeepLink(address) : stateGo({ type, payload }));
}
