/*
 * Gathers the earning products in a list of their own and hands it over to the menu as one
 * category at the end. Server settings, the user and a feature flag decide what gets in.
 */
import { getServerEnvFromStore } from '@/core/env';
import type { CurrentUserRecord } from '@/core/session/records';
import { translate } from '@/i18n';
import {
  addEarnCategory,
  addEarnPages,
  addMenuFiatAgency,
  addMenuFixedLendingPage,
  addMenuLearnAndEarn,
} from '../../menus/earnEntries';
import { addMenuBuyNfts } from '../../menus/entries';
import { entry } from '../../menus/entry';
import { isArtuvoProjectsFeatureEnabled } from '../../menus/isArtuvoProjectsFeatureEnabled';
import type { MenuItem } from '../../menus/records';

/** What earns money by itself, as far as it is there for the user. */
export function addEarnMenuItems(items: MenuItem[], user?: CurrentUserRecord) {
  const earn: MenuItem[] = [];
  const agency = { mobileWebIcon: 'agency-flat', desktopIcon: 'agency-flat', appIcon: 'agency-flat' };
  // The search for `lending-page` below sees only what is in the list by then, so calls that may
  // add that entry have to stay above it.
  addEarnPages(earn, user);
  addMenuFiatAgency(earn, user, () => ({ text: translate('menu_fiat_agents'), ...agency }));
  // The page of all loans holds them too.
  if (!earn.some(({ name }) => name === 'lending-page')) addMenuLending(earn);
  if (isArtuvoProjectsFeatureEnabled) addMenuBuyNfts(earn);
  addMenuFixedLendingPage(earn, user);
  addMenuLearnAndEarn(earn);
  addEarnCategory(items, earn);
}

/** Loans in the country's own money. */
function addMenuLending(earn: MenuItem[]) {
  // The country's currency fills both `alias` and `lendingGroup`, so the link leads straight to
  // the loans in that money.
  const alias = getServerEnvFromStore('current_currency');
  earn.push({
    ...entry('lending', 'lending', translate('lending'), 'root.lending', {
      mode: 'lending',
      alias,
      view: 'detail',
      lendingGroup: alias,
    }),
    isCategory: false,
  });
}
