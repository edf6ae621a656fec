import { buffers, eventChannel } from 'redux-saga';
import { call, put, take } from 'typed-redux-saga';
import { translate } from '@/i18n';
import { listenNetworkAccess } from '@/platform/network';
import { isWeb } from '@/platform/target';
import { addFlashMessage, deleteFlashMessage } from './actions';

const NOTICE = 'connection';

/** The website says on the page that the connection is lost, until it is back. The phone app has a bar for that. */
export function* watchConnection() {
  if (!isWeb) return;
  const changes = yield* call(eventChannel<boolean>, listenNetworkAccess, buffers.sliding<boolean>(1));
  try {
    for (;;) {
      const isConnected = yield* take(changes);
      yield* put(deleteFlashMessage(NOTICE)); // the device may tell the same twice
      if (!isConnected)
        yield* put(addFlashMessage({ id: NOTICE, type: 'info', message: translate('network_disconnected') }));
    }
  } finally {
    changes.close();
  }
}
