import { defineSlice } from '@/core/store';
import { pageDomains } from '@/platform/pageDomains';
import { settings } from '@/platform/settings';
import { withoutSecrets } from '@/platform/withoutSecrets';
import * as actions from './actions';
import { addHeadersAsQueryString, isUrlDomainInList } from './addresses';
import { APP_NAME, BUILT_IN_BACKUP_DOMAINS, PRIMARY_URL } from './constants';
import type { Jstorage, PageServerEnv, StateReference } from './records';

/** The page and how it loads. */
export interface WebviewState {
  /** What the web view is told to load; while there is none, it shows nothing. */
  currentUri: string | null;
  /** Where the page has gone since. */
  navigationUri: string | null;
  /** The page that the shell last led to, and the entry that its menu marks. */
  activeSref: StateReference | null;
  /** The push token, or "simulator" or "push_denied". */
  deviceIdentifier: string | null;
  title: string;
  jstorage: Jstorage;
  /** The page has said that it is there, since it was last loaded. */
  domLoaded: boolean;
  /** It has been silent for so long that a panel says so. */
  isOverMaxNetworkTimeout: boolean;
  hasError: boolean;
  retrying: boolean;
  /** The website's domains, the preferred one first. */
  backupDomains: string[];
  /** Their answer tells whether a domain can be reached. */
  healthCheckDomains: string[] | null;
  activeDomain: string | null;
  serverEnv: PageServerEnv | null;
}

const initial: WebviewState = {
  currentUri: null,
  navigationUri: null,
  activeSref: null,
  deviceIdentifier: null,
  title: APP_NAME,
  jstorage: {
    pendingNotificationCount: 0,
    user: { id: null, username: 'Guest', email: '' },
    token: null,
    giftBox: { link: null },
  },
  domLoaded: false,
  isOverMaxNetworkTimeout: false,
  hasError: false,
  retrying: false,
  backupDomains: BUILT_IN_BACKUP_DOMAINS,
  healthCheckDomains: null,
  activeDomain: null,
  serverEnv: null,
};

export const webviewSlice = defineSlice<WebviewState>({
  key: 'webview',
  initial,
  on: on => {
    on(actions.setWebUriAction, (state, currentUri) => ({ ...state, currentUri }));
    on(actions.setWebViewNavigationUriAction, (state, navigationUri) => ({ ...state, navigationUri }));
    on([actions.activeMenuItem, actions.setWebViewActiveSrefAction], (state, { sref }) => ({
      ...state,
      activeSref: sref,
    }));
    on(actions.setDeviceIdentifier, (state, { deviceIdentifier }) => ({ ...state, deviceIdentifier }));
    on(actions.setTitle, (state, title) => ({ ...state, title }));
    on(actions.setJstorage, (state, jstorage) => ({ ...state, jstorage }));
    on(actions.onLoadStartWebViewAction, state => ({ ...state, domLoaded: false }));
    on(actions.setWebViewDomLoadedAction, (state, domLoaded) => ({ ...state, domLoaded }));
    on(actions.setWebViewOverMaxNetworkTimeoutAction, (state, isOver) => ({
      ...state,
      isOverMaxNetworkTimeout: isOver,
    }));
    on(actions.setWebViewErrorAction, (state, error) => ({ ...state, hasError: !!error }));
    on(actions.setWebViewRetryingAction, (state, retrying) => ({ ...state, retrying }));
    on(actions.setBackupDomainsAction, (state, backupDomains) => ({ ...state, backupDomains }));
    on(actions.setHealthCheckDomainsAction, (state, healthCheckDomains) => ({ ...state, healthCheckDomains }));
    on(actions.setActiveDomainAction, (state, activeDomain) => ({ ...state, activeDomain }));
    on(actions.setServerEnv, (state, serverEnv) => ({ ...state, serverEnv }));
  },
});

/** A login link works once, and whoever reads this device's storage must not be the one who uses it. */
const withoutLoginLink = (address: string | null) => (address && withoutSecrets(address) === address ? address : null);

/** What may be trusted of the domains that were kept: in a browser any script may have written there. */
const known = (domains: string[]) => (pageDomains ? domains.filter(one => pageDomains?.includes(one)) : domains);

/** What the device keeps. Tokens and the state of a load are not among it. */
export const webviewToPersist = (state: WebviewState) => ({
  deviceIdentifier: state.deviceIdentifier,
  title: state.title,
  navigationUri: withoutLoginLink(state.navigationUri),
  activeSref: state.activeSref,
  activeDomain: state.activeDomain,
  healthCheckDomains: state.healthCheckDomains,
  backupDomains: state.backupDomains?.length ? state.backupDomains : BUILT_IN_BACKUP_DOMAINS,
  jstorage: {
    pendingNotificationCount: state.jstorage.pendingNotificationCount ?? 0,
    user: {
      username: state.jstorage.user?.username,
      email: state.jstorage.user?.email,
      id: state.jstorage.user?.id,
    },
  },
});

/** The next start opens the page that was open last, if it is one of ours: another's was a step on the way. */
export function webviewFromPersist(saved: Partial<WebviewState>): WebviewState {
  const { navigationUri, activeDomain, jstorage } = saved;
  const domains = known(saved.backupDomains ?? []);
  const backupDomains = domains.length > 0 ? domains : BUILT_IN_BACKUP_DOMAINS;
  const isOurs = navigationUri && isUrlDomainInList(navigationUri, [settings.API_URL, PRIMARY_URL, ...backupDomains]);
  const address = isOurs ? addHeadersAsQueryString(navigationUri) : null;
  return {
    ...initial,
    ...saved,
    backupDomains,
    activeDomain: activeDomain && backupDomains.includes(activeDomain) ? activeDomain : null,
    navigationUri: address,
    currentUri: address,
    jstorage: { ...initial.jstorage, ...jstorage, username: jstorage?.user?.username },
  };
}
