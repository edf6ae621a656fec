/*
 * Ties the store and the core modules to the shell bridge, then tells the phone app that the page
 * is there. The channel opens first, the senders and keys are handed over, and LOADED_DOM goes out
 * last.
 */
import { connectKeyKeeper } from '@/core/biometrics/keyKeeper';
import { connectShellStorage } from '@/core/notifications/saveJstorage';
import { connectShell } from '@/core/socket';
import type { AppStore } from '@/core/store';
import { buildCoinsData, selectCoinListPopupData } from '@/features/p2p/offers';
import { coinListFeature } from '@/features/p2p/offers/coin-list';
import { fetchCoinListPopupData } from '@/features/p2p/offers/coin-list/actions';
import {
  initWebViewBridge,
  invokeShell,
  keepUncaughtErrors,
  phoneKeys,
  send,
  sendCoinsData,
  sendExchangeRates,
  sendJstorage,
  setCoinList,
  shellBridgeFeature,
} from '@/navigation/shell-bridge';
import { SHELL_CAPABILITIES } from '@/navigation/shell-bridge/messages';
import { host } from '@/platform/host';
import { openShellChannel } from '@/platform/shellChannel';

/** Connects the website to the older phone app that shows it, before the first page opens. */
export async function joinPhoneShell(store: AppStore) {
  openShellChannel(SHELL_CAPABILITIES);
  keepUncaughtErrors();
  // Passed as a function, so each call reads the coins from the state of that moment.
  setCoinList(() => buildCoinsData(selectCoinListPopupData(store.getState())));
  connectShell({ sendExchangeRates, sendCoinsData });
  connectShellStorage(sendJstorage);
  connectKeyKeeper(phoneKeys);
  if (host.qrScannerReady) host.scanCode = () => invokeShell('SCAN_QR_CODE', '', true);
  // The fetch below is dispatched once both features have joined. If one fails to, the function
  // rejects here and LOADED_DOM is not sent.
  await Promise.all([coinListFeature, shellBridgeFeature].map(store.addFeature));
  store.dispatch(fetchCoinListPopupData());
  initWebViewBridge();
  send('LOADED_DOM');
}
