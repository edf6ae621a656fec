/** The website inside the older phone app, which draws menu, tabs and title around it and does what only phones can. */

export { getBackupData, retrieveJstorageAndCache } from './backup';
export { keepUncaughtErrors, sendBugReport } from './bugReport';
export { sendCoinsData, setCoinList } from './coinsData';
export {
  sendCoinCurrencies,
  sendCurrentCountry,
  sendExchangeRates,
  sendMenuItems,
  sendMobileSites,
  sendServerEnv,
  sendSiteCountries,
  sendTabBarItems,
  setTitle,
} from './facts';
export { shellBridgeFeature } from './feature';
export { handleMessageFromNative } from './hearShell';
export { initWebViewBridge } from './initWebViewBridge';
export { invokeShell } from './invokeShell';
export { requiredWebviewState, sendJstorage } from './pageState';
export { phoneKeys } from './phoneKeys';
export { postMessage } from './postMessage';
export { android, exists, ios } from './presence';
export { send } from './send';
export { socialAuth } from './socialAuth';
