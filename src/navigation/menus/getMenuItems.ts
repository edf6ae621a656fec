import { getServerEnvFromStore, isPublishedFeature } from '@/core/env';
import { switchableLocales } from '@/i18n';
import { host } from '@/platform/host';
import { isOutDate } from '@/platform/isOutDate';
import { settings } from '@/platform/settings';
import { isIos, isNativeApp } from '@/platform/target';
import { addMenuBalances } from './balances';
import * as add from './entries';
import type { MenuInfo, MenuItem } from './records';

interface Given extends Partial<MenuInfo> {
  isLoggedIn: boolean;
  accountIsSuspended?: boolean;
  /** Open the choice of languages or countries, where the menu itself does not hold them. */
  setLanguageSelecting?: (isOpen: boolean) => void;
  setCountrySelecting?: (isOpen: boolean) => void;
  lastSelectedCoin?: string;
}

/** Creative projects are sold as NFTs, which the rules of iOS keep out of apps. */
const isArtuvoProjectsFeatureEnabled = !isIos;

/** The version of the phone app around the menu; the website alone has none. */
const appVersion = () => host.MOBILE_APP_VERSION ?? (isNativeApp ? settings.APP_VERSION : undefined);

/**
 * The whole menu of the exchange, as this user may see it in this country. Whoever draws it leaves out what `excludes`
 * its target, and pages that do not exist yet.
 */
export function getMenuItems({
  isLoggedIn,
  accountIsSuspended = false,
  coinAccount,
  fiatAccount,
  currentUser,
  setLanguageSelecting,
  setCountrySelecting,
  lastSelectedCoin,
  isP2PExchangeHidden = false,
  isVantorixExpressEnabled = false,
}: Given): MenuItem[] {
  const items: MenuItem[] = [];
  const hasLanguages = switchableLocales().length > 0;
  const latest = getServerEnvFromStore('latest_mobile_app_version');
  const version = appVersion();

  if (!currentUser) add.addMenuLogin(items);
  else add.addMenuUsername(items, currentUser);
  add.addMenuHome(items);

  add.addCategoryProducts(items);
  if (getServerEnvFromStore('swap_landing_published')) add.addMenuSwapPage(items);
  if (!isP2PExchangeHidden) add.addMenuP2PTrading(items, lastSelectedCoin);
  if (isVantorixExpressEnabled) add.addMenuVantorixExpress(items);
  if (isArtuvoProjectsFeatureEnabled) add.addMenuBuyNfts(items);
  if (!getServerEnvFromStore('disable_altcoin_investment')) add.addMenuInvest(items);
  add.addMenuVantorixNews(items);
  add.addMenuVantorixBlog(items);
  add.addMenuMiningKovra(items);
  add.addEarnMenuItems(items, currentUser);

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
