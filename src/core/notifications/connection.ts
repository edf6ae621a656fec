/*
 * Turns the network's changes into a single flash message that stands while the connection is
 * down.
 */
import { eventChannel } from 'redux-saga';
import { call, put, take } from 'typed-redux-saga';
import { addFlashMessage, deleteFlashMessage } from '@/core/flash/actions';
import { translate } from '@/i18n';
import { listenNetworkAccess } from '@/platform/network';

const NOTICE = 'connection';

/** Says on the page that the connection is lost, until it is back. */
export function* watchConnection() {
  const changes = yield* call(eventChannel<boolean>, listenNetworkAccess);
  // Starts as connected: a first report of `true` says nothing, while a first `false` shows the
  // notice. Repeated reports of the same state are skipped.
  let wasConnected = true;
  for (;;) {
    const isConnected = yield* take(changes);
    if (isConnected === wasConnected) continue;
    wasConnected = isConnected;
    if (isConnected) yield* put(deleteFlashMessage(NOTICE));
    else yield* put(addFlashMessage({ id: NOTICE, type: 'info', message: translate('network_disconnected') }));
  }
}
