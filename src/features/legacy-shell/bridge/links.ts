import { call } from 'typed-redux-saga';
import { APP_NAME } from '../core/constants';
import { COPY_FAILED_OPENING_URL } from '../core/events';
import { ShellNativeServices } from '../core/services';
import type { FromPage } from './actions';

/** Opens an address outside the app. Where nothing can open it, it can at least be copied. */
export function* handleOpenExternalLinkFromBridge({ payload: url }: FromPage) {
  if (!url || (yield* call(ShellNativeServices.openURL, url))) return;
  const copy = () => {
    void ShellNativeServices.copyToClipboard(url);
    ShellNativeServices.sendLogEvent(COPY_FAILED_OPENING_URL, { url });
  };
  ShellNativeServices.showAlert(APP_NAME, 'Cannot open from Vantorix. You can COPY and PASTE the link to web browser', [
    { text: 'Cancel', style: 'cancel' },
    { text: 'Copy', onPress: copy },
  ]);
}
