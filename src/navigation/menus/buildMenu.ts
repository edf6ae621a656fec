import { getServerEnvFromStore, isPublishedFeature } from '@/core/env';
import { switchableLocales } from '@/i18n';
import { host } from '@/platform/host';
import { isOutDate } from '@/platform/isOutDate';
import { settings } from '@/platform/settings';
import { isNativeApp } from '@/platform/target';
import { addMenuBalances } from './balances';
import * as add from './entries';
import type { MenuInfo, MenuItem } from './records';

export interface MenuInputs extends Partial<MenuInfo> {
  isLoggedIn: boolean;
  accountIsSuspended?: boolean;
  /** Open the choice of languages or countries, where the menu itself does not hold them. */
  setLanguageSelecting?: (isOpen: boolean) => void;
  setCountrySelecting?: (isOpen: boolean) => void;
  lastSelectedCoin?: string;
}

/** The version of the phone app around the menu; the website alone has none. */
const appVersion = () => host.MOBILE_APP_VERSION ?? (isNativeApp ? settings.APP_VERSION : undefined);

/** A whole menu, as this user may see it in this country. What the exchange offers, each menu says in its own way. */
export function buildMenu(
  {
    isLoggedIn,
    accountIsSuspended = false,
    coinAccount,
    fiatAccount,
    currentUser,
    setLanguageSelecting,
    setCountrySelecting,
  }: MenuInputs,
  addProducts: (items: MenuItem[]) => void,
): MenuItem[] {
  const items: MenuItem[] = [];
  const hasLanguages = switchableLocales().length > 0;
  const latest = getServerEnvFromStore('latest_mobile_app_version');
  const version = appVersion();

  if (!currentUser) add.addMenuLogin(items);
  else add.addMenuUsername(items, currentUser);
  add.addMenuHome(items);

  add.addCategoryProducts(items);
  if (getServerEnvFromStore('swap_landing_published')) add.addMenuSwapPage(items);
  addProducts(items);

  if (currentUser && !accountIsSuspended) {
    add.addDashboardMenuItems(items, currentUser);
    add.addCategoryAccount(items);
    add.addMenuProfile(items, currentUser);
    add.addMenuSettings(items);
    add.addMenuKYC(items);
    if (isPublishedFeature('reward_center', currentUser)) add.addMenuRewardCenter(items);
  }

  add.addCategoryMore(items);
  if (hasLanguages) add.addMenuSwitchLocale(items, 'mobileWeb', setLanguageSelecting);
  add.addMenuSwitchCountry(items, 'mobileWeb', setCountrySelecting);
  if (!getServerEnvFromStore('wholesale')) add.addMenuReferrals(items);
  if (hasLanguages) add.addMenuSwitchLocale(items, 'native');
  add.addMenuSwitchCountry(items, 'native');
  add.addMenuDownloadTheApp(items);
  if (version && latest && isOutDate(version, latest)) add.addUpdateLink(items, latest);
  if (isLoggedIn) add.addMenuLogout(items);

  addMenuItemIds(items);
  if (isLoggedIn) addMenuBalances(items, coinAccount, fiatAccount);
  return items;
}

/** Numbers every entry by its place: "3", and "3.1" for the first one below it. */
function addMenuItemIds(items: MenuItem[], above = '') {
  for (const [at, item] of items.entries()) {
    item.id = `${above}${at + 1}`;
    addMenuItemIds(item.items ?? [], `${item.id}.`);
  }
}
