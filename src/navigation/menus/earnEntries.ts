import { currentFiatToken, toUpperCase } from '@/core/amounts';
import { getCurrentCountryCode, getServerEnvFromStore, isPublishedFeature, type PublishedFeature } from '@/core/env';
import type { CurrentUserRecord } from '@/core/session/records';
import { translate } from '@/i18n';
import { isIos, isMobileApp } from '@/platform/target';
import { entry, landing } from './entry';
import type { MenuItem } from './records';

type User = CurrentUserRecord | undefined;

/** The heading of what earns money by itself; none where there is nothing of it. */
export function addEarnCategory(items: MenuItem[], earn: MenuItem[]) {
  if (earn.length === 0) return;
  items.push({
    name: 'earn',
    isCategory: true,
    sref: 'root.landing',
    srefPayload: { mode: 'earn' },
    text: translate('earn'),
    items: earn,
  });
}

/** The first entries of the list, as far as they are there for the user. */
export function addEarnPages(earn: MenuItem[], user: User) {
  const isPublished = (...features: PublishedFeature[]) => features.some(feature => isPublishedFeature(feature, user));
  if (isPublished('earn')) earn.push(landing('earn-page', 'earn', translate('earn'), 'earn'));
  if (isPublished('amm', 'amm_pool')) earn.push(landing('liquidity', 'liquidity', translate('menu_pools'), 'pool'));
  if (isPublished('lending') && !isMobileApp)
    earn.push(landing('lending-page', 'lending', translate('lending_overview'), 'lending'));
  if (isPublished(isIos ? 'gamehub_ios' : 'gamehub'))
    earn.push(entry('gamehub', 'game', translate('gamehub'), 'root.gamehub.items'));
}

/** Each menu names and draws the agency in its own way. */
type AgencyLook = (token: string) => Pick<MenuItem, 'text' | 'mobileWebIcon' | 'desktopIcon' | 'appIcon'>;

/** The way to the agents of the country's token. Where there are enough of them, only those it trusts see it. */
export function addMenuFiatAgency(earn: MenuItem[], user: User, look: AgencyLook) {
  const token = currentFiatToken();
  const needsBankers = !getServerEnvFromStore('enough_bankers')?.[getCurrentCountryCode()];
  if (!token || !getServerEnvFromStore('fiat_agency_enabled') || !(needsBankers || user?.trusted_banker)) return;
  earn.push({
    name: 'fiat-agency',
    isCategory: false,
    sref: 'root.fiatAgency',
    srefPayload: { mode: 'fiat-agency', ...(user?.trusted_banker && { fiatAgencyGroup: 'my-offers' }) },
    ...look(token),
  });
}

export function addMenuFixedLendingPage(earn: MenuItem[], user: User) {
  if (!isPublishedFeature('fixed_lending', user) || isMobileApp) return;
  earn.push({
    name: 'fixed-lending',
    isCategory: false,
    isNew: true,
    text: translate('fixed_lending'),
    sref: 'root.landing',
    srefPayload: { mode: 'fixed-lending' },
    mobileWebIcon: 'lending-active',
    desktopIcon: 'lending-active',
    appIcon: 'lending',
  });
}

export const addMenuLearnAndEarn = (earn: MenuItem[]) =>
  earn.push(entry('learn-and-earn', 'reward', translate('learn_and_earn_menu'), 'root.mlm'));

/** What earns money by itself, in the menu of the app. */
export function addEarnMenuItems(items: MenuItem[], user: User) {
  const earn: MenuItem[] = [];
  addEarnPages(earn, user);
  addMenuFiatAgency(earn, user, token => ({
    text: translate('fiat_agency', { currency: toUpperCase(token) }),
    mobileWebIcon: token,
    desktopIcon: token,
    appIcon: 'money',
  }));
  addMenuFixedLendingPage(earn, user);
  addMenuLearnAndEarn(earn);
  addEarnCategory(items, earn);
}
