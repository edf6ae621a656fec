/** The server environment: what the exchange offers in this country, its settings, formats and switches. */

export * from './actions';
export {
  findReachableDomain,
  getApiDomains,
  getReachableDomain,
  getServiceApiPort,
  saveActiveDomain,
  saveDomains,
} from './apiDomains';
export { getAvailableCountries, getCountryOptions, getCurrentCountryCode, getCurrentCountryName } from './countries';
export {
  selectAboutUsV2Enabled,
  selectP2PExchangeEnabled,
  selectP2PExchangeHidden,
  selectRecurringBuyEnabled,
  selectRecurringBuyOffered,
  selectReferralChatEnabled,
  selectShowPriceBeforeFeeEnabled,
  selectVantorixExpressEnabled,
} from './countrySwitches';
export {
  DEV_SERVER_ENV_FETCH_TIMEOUT,
  loadConfigs,
  loadServerEnv,
  processConfigResponse,
  SERVER_ENV_FETCH_TIMEOUT,
} from './loadServerEnv';
export * from './modes';
export { pageTitleSlice, selectPageTitle, setTranslated } from './pageTitle';
export { isPublishedFeature, type PublishedFeature } from './published';
export { getServerEnvFromStore, selectServerEnv, useCurrentFiatToken, useServerEnv } from './read';
export type { CoinCurrencyConfig, CurrencyFormat, EnvConfig, ServerEnv } from './records';
export { getLocationHash, rootSlice, selectModalCount } from './rootSlice';
export { throwWhenTimeOut, waitForTimeOut } from './timers';
