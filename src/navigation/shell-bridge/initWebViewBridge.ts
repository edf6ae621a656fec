import { sendEventLog } from '@/core/analytics';
import { SERVER_ENV } from '@/core/env/globals';
import { dispatchAction } from '@/core/store';
import { host } from '@/platform/host';
import { listenShell } from '@/platform/phoneShell';
import { refreshMenuItems } from './actions';
import { sendCoinCurrencies, sendCurrentCountry, sendMobileSites, sendServerEnv, sendSiteCountries } from './facts';
import { handleMessageFromNative } from './hearShell';

/** Listens to the phone app, and tells it all about this page as soon as it listens too. */
export function initWebViewBridge() {
  listenShell(handleMessageFromNative);
  const timer = setInterval(() => {
    if (!host.webBridgeReady) return;
    clearInterval(timer);
    sendEventLog('Web Bridge Ready');
    sendCurrentCountry();
    sendServerEnv(SERVER_ENV);
    dispatchAction(refreshMenuItems());
    sendMobileSites();
    sendSiteCountries();
    sendCoinCurrencies();
  }, 1000);
  return timer;
}
