import { select, takeEvery } from 'typed-redux-saga';
import { selectOwnDomains } from '../core/selectors';
import { sendMessageToWebViewAction } from './actions';
import { webViewRef } from './webViewRef';

/** Does for the page what only the phone can, and carries to it what the shell says. */
export function* watchWebViewBridge() {
  yield* takeEvery(sendMessageToWebViewAction, function* ({ payload: text }) {
    webViewRef.current?.say(text, yield* select(selectOwnDomains));
  });
}
