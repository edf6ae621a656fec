/*
 * Tells the phone app about country, coins, menu and title, each as one named message through
 * send. initWebViewBridge calls several of these once the shell has reported that it is ready.
 * Those without an argument read their values at the call, so a later change reaches the shell
 * only when they are called again.
 */
import { isValidElement } from 'react';
import { displayCurrencyName, getCurrentCoin, getP2pSupportedCoins } from '@/core/amounts';
import { getAvailableCountries } from '@/core/env';
import { COIN_CURRENCY_CONFIG, SERVER_ENV } from '@/core/env/globals';
import type { ServerEnv } from '@/core/env/records';
import type { SocketMessage } from '@/core/socket';
import type { MenuItem, TabBarItem } from '@/navigation/menus/records';
import { browserPage } from '@/platform/browserPage';
import { send } from './send';

/** What the phone app shows around the page, and has to hear from it. */

/** English is part of the name where the country speaks another language: "vn-en". */
export function sendCurrentCountry() {
  const { current_country = '', locale, country_locale } = SERVER_ENV;
  // With country "vn" and its locale "vi", a page in "en" gives "vn-en" and one in "vi" gives
  // "vn". Where the country's own locale is "en" nothing is added; a country without a known
  // locale does get the ending.
  const isEnglishHere = locale === 'en' && locale !== country_locale?.[current_country];
  send('SEND_CURRENT_COUNTRY', `${current_country}${isEnglishHere ? '-en' : ''}`);
}

/**
 * The flags are picked by name, so another one reaches the shell only when it is listed here.
 */
export const sendServerEnv = (serverEnv: ServerEnv) =>
  send('SET_SERVER_ENV', {
    new_home_page_published: serverEnv.new_home_page_published,
    global_search_published: serverEnv.global_search_published,
    show_gift_box_on_wallet_page: serverEnv.show_gift_box_on_wallet_page,
  });

/** By coin: where its market is. */
export function sendMobileSites() {
  // Path and query of the open page are dropped: "btc" gives the origin followed by "/btc".
  const { origin } = new URL(browserPage.href());
  const site = (coin: string) => ({
    url: `${origin}/${coin}`,
    name: displayCurrencyName(coin),
  });
  send('SEND_MOBILE_SITES', Object.fromEntries(getP2pSupportedCoins().map(coin => [coin, site(coin)])));
}

/**
 * A country without a known name appears as its code in capitals, "vn" as "VN", and one without a
 * known locale counts as "en".
 */
export const sendSiteCountries = () =>
  send(
    'SEND_SITE_COUNTRIES',
    getAvailableCountries().map(code => ({
      country_code: code,
      name: SERVER_ENV.country_names?.[code] ?? code.toUpperCase(),
      locale: SERVER_ENV.country_locale?.[code] ?? 'en',
    })),
  );

export const sendCoinCurrencies = () => send('SEND_COIN_CURRENCIES', COIN_CURRENCY_CONFIG.coin_currencies);
export const sendCurrentCoin = () => send('CHANGE_MODE', getCurrentCoin());
export const setTitle = (title: string) => send('SET_TITLE', title);
export const sendTabBarItems = (items: TabBarItem[]) => send('UPDATE_TAB_BAR_ITEMS', items);
/** What is drawn beside a text is for the page alone. */
export const sendMenuItems = (items: MenuItem[]) =>
  send(
    'UPDATE_MENU_ITEMS',
    JSON.stringify(items, (_, value) => (isValidElement(value) ? undefined : value)),
  );
export const sendExchangeRates = (message: SocketMessage) => send('UPDATE_EXCHANGE_RATES', message);
