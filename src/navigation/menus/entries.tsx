/*
 * Holds the building blocks of the menus: functions that each append entries to the list they are
 * given, changing it in place. The order of the calls is the order on the screen, and a plain
 * heading covers what is pushed after it, so a caller must add the heading first. The dashboard
 * and the update notice instead carry their entries nested in items. Most conditions on who may
 * see an entry lie with the caller; the dashboard checks the user's rights itself. An entry's
 * excludes names the targets that leave it out.
 */
import { multiply } from '@/core/amounts';
import { getAvailableCountries, getCurrentCountryCode, getCurrentCountryName, getServerEnvFromStore } from '@/core/env';
import type { CurrentUserRecord } from '@/core/session/records';
import { getCurrentLanguageName, inPercent, LANGUAGE_NAMES, switchableLocales, translate } from '@/i18n';
import { host } from '@/platform/host';
import { storePage } from '@/platform/storePage';
import { isIos } from '@/platform/target';
import { ReferralBonusBox } from '@/ui/shared/ReferralBonusBox';
import { entry, heading, landing } from './entry';
import { canViewMissionOffers, taskerMissionsDashboardMenuItem } from './missions';
import type { MenuItem, MenuTarget } from './records';

type Items = MenuItem[];
type User = CurrentUserRecord | undefined;

/**
 * The short adders return the new length that push gives; buildMenu ignores it and goes on with
 * the same array.
 */
export const addMenuLogin = (items: Items) => items.push(entry('login', 'login', translate('log_in'), 'root.login'));
export const addMenuUsername = (items: Items, { username }: CurrentUserRecord) =>
  items.push(entry('username', 'user', username, 'root.profile', { username }));
export const addMenuHome = (items: Items) => items.push(landing('home', 'home', translate('tab_home'), 'home'));

export const addCategoryProducts = (items: Items) => items.push(heading('products', translate('vantorix_products')));
export const addMenuSwapPage = (items: Items) => items.push(landing('swap', 'swap', translate('swap'), 'swap'));

export function addMenuP2PTrading(items: Items, lastSelectedCoin?: string) {
  const tokens = getServerEnvFromStore('fiat_tokens', []);
  // A fiat token has no market page of its own here, so it falls back to btc, as does a missing
  // coin. With fiat tokens of ["vnd"], "vnd" gives "btc" and "eth" stays "eth".
  const mode = !lastSelectedCoin || tokens.includes(lastSelectedCoin) ? 'btc' : lastSelectedCoin;
  items.push({
    name: 'coin',
    sref: 'root.landing',
    srefPayload: { mode },
    text: translate('tab_market'),
    mobileWebIcon: 'double-circle',
    appIcon: 'double-circle',
  });
}

export const addMenuVantorixExpress = (items: Items) =>
  items.push(landing('express', 'instant', translate('quick_buy_sell'), 'quick-buy-sell'));
export const addMenuBuyNfts = (items: Items) =>
  items.push(entry('nfts', 'picture', translate('menu_nfts'), 'root.artuvo.projects'));
export const addMenuInvest = (items: Items) =>
  items.push(landing('invest', 'price-up', translate('menu_invest'), 'invest'));
export const addMenuVantorixNews = (items: Items) =>
  items.push(landing('vantorix-news', 'vantorix-news', translate('menu_news'), 'news'));
export const addMenuVantorixBlog = (items: Items) =>
  items.push(
    entry('vantorix-blog', 'vantorix-blog', translate('menu_blog'), 'root.forum', { mode: 'forum', alias: 'blog' }),
  );
export const addMenuMiningKovra = (items: Items) =>
  items.push(landing('mining', 'layers', translate('menu_mining'), 'kovra'));

export function addDashboardMenuItems(items: Items, user: User) {
  // Without a user, or without a list of features, there are no rights, and the entries that
  // depend on them are left out.
  const rights = user?.allowed_payment_gateway_features ?? [];
  const canViewPayments = rights.includes('view_payment');
  // These entries have no name and no mobileWebIcon. Code that looks an entry up by name finds the
  // dashboard heading, not the pages below it.
  const place = (
    sref: string,
    desktopIcon: string,
    appIcon: string,
    text: string,
    srefPayload?: Record<string, unknown>,
  ): MenuItem => ({ sref, ...(srefPayload && { srefPayload }), desktopIcon, appIcon, text });

  const own: Items = [
    place('root.dashboard', 'gauge', 'dashboard', translate('dashboard_overall')),
    place('root.dashboard.escrow.trades', 'p2p', 'handshake-o', translate('dashboard_trade_history_and_ads'), {
      tradeStatus: 'active',
    }),
    place('root.dashboard.wallets', 'wallet', 'bank', translate('dashboard_wallet')),
  ];
  // The investments stay in the menu unless the server switches them off: an unset value shows
  // them.
  if (!getServerEnvFromStore('disable_altcoin_investment'))
    own.push(place('root.dashboard.investments', 'hammer', 'clock-o', translate('dashboard_investments')));
  // Both must hold: missions have to be viewable at all, and this user must be allowed to create
  // offers.
  if (canViewMissionOffers && user?.mission_offer_create_enabled)
    own.push(
      place('root.dashboard.requesterOffers', 'magnifier-user', 'dollar', translate('dashboard_requester'), {
        type: 'mission-offers',
      }),
    );
  // One entry serves two rights and opens on a category the user may see. With both rights it is
  // "payment"; with "invoice" alone it is "invoice".
  if (canViewPayments || rights.includes('invoice'))
    own.push(
      place(
        'root.paymentGatewayUserDashboard',
        'payment-gateway',
        'shopping-cart',
        translate('payments_and_invoices'),
        {
          category: canViewPayments ? 'payment' : 'invoice',
          status: 'pending',
        },
      ),
    );
  if (rights.includes('charge'))
    own.push(
      place('root.merchantDashboard', 'merchant-charge', 'home', translate('merchant'), { category: 'payment' }),
    );
  own.push(...taskerMissionsDashboardMenuItem);

  // addMenuBalances finds this entry by the name "dashboard" to put the balances on it. Under
  // another name the menu would still be drawn, but without them.
  items.push({
    name: 'dashboard',
    isCategory: true,
    sref: 'root.dashboard',
    text: translate('dashboard_dashboard'),
    items: own,
  });
}

export const addCategoryAccount = (items: Items) => items.push(heading('account', translate('tab_account')));
export const addMenuProfile = (items: Items, { username }: CurrentUserRecord) =>
  items.push(entry('profile', 'profile', translate('menu_public_profile'), 'root.profile', { username }));
export const addMenuSettings = (items: Items) =>
  items.push(entry('settings', 'settings', translate('settings_title'), 'root.settings'));
export const addMenuKYC = (items: Items) => items.push(entry('kyc', 'kyc', translate('main_title_kyc'), 'root.kyc'));
export const addMenuRewardCenter = (items: Items) =>
  items.push(entry('reward-center', 'reward-center', translate('reward_center'), 'root.rewardCenter.items'));

export const addCategoryMore = (items: Items) => items.push(heading('more', translate('menu_more')));

export function addMenuReferrals(items: Items) {
  // The server gives a ratio, while the text needs a percentage: 0.1 becomes 10. Without a value
  // the bonus is 0.
  const bonus = multiply(getServerEnvFromStore('referral_bonus_ratio', 0), 100);
  items.push({
    name: 'referrals',
    isCategory: false,
    sref: 'root.referral_program',
    text: translate('invite_friend'),
    appIcon: 'gift',
    desktopIcon: 'gift',
    text_explanation: <ReferralBonusBox />,
    appTextBox: `+${inPercent(bonus)} Bonus`,
  });
}

/** In the shell's menu each language has an entry of its own; the website opens a choice. */
export function addMenuSwitchLocale(items: Items, target: MenuTarget, setLanguageSelecting?: (open: boolean) => void) {
  // One entry for each language that can be switched to. They share a name, so otherLocale is what
  // tells them apart. A target other than the two handled here adds nothing.
  if (target === 'native')
    for (const locale of switchableLocales())
      items.push({
        name: 'switch-locale',
        isCategory: false,
        otherLanguage: LANGUAGE_NAMES[locale],
        otherLocale: locale,
        excludes: ['mobileWeb', 'desktop'],
      });
  if (target === 'mobileWeb')
    items.push({
      name: 'switch-locale',
      isCategory: false,
      text: translate('language'),
      text_explanation: getCurrentLanguageName(),
      // The setter is optional, and without it a press does nothing.
      onClick: () => setLanguageSelecting?.(true),
      excludes: ['native', 'desktop'],
    });
}

export function addMenuSwitchCountry(items: Items, target: MenuTarget, setCountrySelecting?: (open: boolean) => void) {
  // Unlike the languages, the countries come as a single entry that carries the whole choice along
  // with the current country. buildMenu calls this once per target, and the opposite excludes keep
  // the two entries from appearing together.
  if (target === 'native')
    items.push({
      name: 'switch-country',
      isCategory: false,
      selectedCountryCode: getCurrentCountryCode(),
      selectedCountryName: getCurrentCountryName(),
      availableCountries: getAvailableCountries(),
      excludes: ['mobileWeb', 'desktop'],
    });
  if (target === 'mobileWeb')
    items.push({
      name: 'switch-country',
      isCategory: false,
      text: translate('menu_country'),
      text_explanation: getCurrentCountryName(),
      // Opening the choice is left to the owner of the menu, whose setter is looked up at the
      // press; a menu without one ignores it.
      onClick: () => setCountrySelecting?.(true),
      excludes: ['native', 'desktop'],
    });
}

/**
 * Left out of the native menu, whose user already has the app. The excludes are added over a
 * common entry, which has none.
 */
export const addMenuDownloadTheApp = (items: Items) =>
  items.push({
    ...entry('download-app', 'smartphone', translate('menu_get_the_app'), 'root.apps_download'),
    excludes: ['native'],
  });

/**
 * Does not compare versions: the caller must add it only when the running app is older than the
 * given version. The store link follows the platform, and the host is asked as well because the
 * website can run inside an iOS app, where isIos alone may not tell.
 */
export const addUpdateLink = (items: Items, version: string) =>
  items.push({
    name: 'update-app',
    isCategory: true,
    text: translate('update_notice', { version }),
    excludes: ['desktop', 'mobileWeb'],
    items: [
      {
        name: 'update-link',
        text: translate('button_update'),
        appIcon: 'download',
        sref: { type: 'deepLink', link: storePage(isIos || host.MOBILE_PLATFORM === 'ios') },
      },
    ],
  });

/**
 * buildMenu adds this last, for whoever is logged in, even when the account is suspended and its
 * other pages are left out.
 */
export const addMenuLogout = (items: Items) =>
  items.push(entry('logout', 'logout', translate('header_logout'), 'root.logout'));
