import { SHELL_CAPABILITIES } from '@/navigation/shell-bridge/messages';
import { settings } from '@/platform/settings';
import { platformName } from '@/platform/target';

export const APP_NAME = 'Vantorix';
export const DEFAULT_COIN_CURRENCY = 'btc';

export const MAIN_COLOR = '#9b59b6';
export const TAB_BAR_BG_COLOR = '#f8f8f8';
export const WHITE_BACKGROUND_COLOR = '#F5F5F5';
export const TRANSPARENT_COLOR = 'transparent';
export const FALLBACK_COLORS: Record<string, string> = {
  btc: MAIN_COLOR,
  eth: '#0a5483',
  usdt: '#00a17b',
  bch: '#478558',
  xrp: '#018ac4',
  ltc: '#d3d3d3',
};

export const SEC_IN_MS = 1000;
export const MIN_IN_MS = 60 * SEC_IN_MS;
export const HOUR_IN_MS = 60 * MIN_IN_MS;
/** In seconds: after so long away the domain lists are fetched anew. */
export const REMOTE_CONFIG_FETCH_TIME = 43_200;
/** After so long away the app starts anew, unless the operator says otherwise. */
export const DEFAULT_BACKGROUND_TIME_EXPIRED = 15 * MIN_IN_MS;
/** After so long away the domains are tried again. */
export const CHECK_DOMAIN_TIME_INTERVAL = HOUR_IN_MS;

/** So long a page may stay silent before a panel says that the line is slow. */
export const SLOW_NETWORK_TIMEOUT = 10 * SEC_IN_MS;
/** So long before it counts as failed, and another domain is tried. */
export const ERROR_NETWORK_TIMEOUT = 40 * SEC_IN_MS;

/** Tells the page from its first moment what this shell can do. */
export const INJECTED_PAGE_SCRIPT = SHELL_CAPABILITIES.map(name => `window.${name} = true;`).join('\n');

/** By these parameters of its address the page knows that it stands in the shell, and in which. */
export const WEBVIEW_HEADERS = {
  MOBILE_PLATFORM: platformName,
  MOBILE_APP_VERSION: settings.APP_VERSION,
  MOBILE_DIST_TYPE: settings.DISTRIBUTION_TYPE,
};

export const { PRIMARY_URL } = settings;
/** The website's domains until the operator names others. */
export const BUILT_IN_BACKUP_DOMAINS = [settings.API_URL || PRIMARY_URL];
