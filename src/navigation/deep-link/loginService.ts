import { NativeAppActions } from '@/core/app-state/actions';
import { COIN_CURRENCY_CONFIG, SERVER_ENV } from '@/core/env/globals';
import { selectIsLoggedIn } from '@/core/session/selectors';
import type { Action } from '@/core/store';
import { getState } from '@/core/store/current';
import { loginToken, userLogout } from './actions';
import { navigateActions } from './navigateService';
import type { LinkParts } from './parts';

/** A token is good once, and phones hand over the same link again when the app comes back to the front. */
let lastToken: string | undefined;

/** Nobody has answered to it: pressed again, the link is tried again. */
export const forgetLoginLink = () => {
  lastToken = undefined;
};

/** The market and the language that a link names. One without a language leaves the reader's own. */
function placeActions([, place = '']: string[]): Action[] {
  const [country = '', ...language] = place.split('-');
  const locale = language.join('-') || undefined;
  return SERVER_ENV.countries?.includes(country) ? [NativeAppActions.setCountryAndLocaleCode({ country, locale })] : [];
}

/** Whoever follows an invitation joins the country that it comes from: there stands what the two were promised. */
export const invitationActions = (link: LinkParts): Action[] =>
  selectIsLoggedIn(getState())
    ? navigateActions(link)
    : [...placeActions(link.pathComponents), ...navigateActions(link)];

/** "/btc/vn-vi/login/<token>" and "/btc/vn-vi/logout": the session, and with it the coin, the market and the language. */
export function loginActions(link: LinkParts): Action[] {
  const [coin = '', , kind, token] = link.pathComponents;
  const actions: Action[] = [];

  if (kind === 'login' && token && token !== lastToken) {
    lastToken = token;
    actions.push(loginToken({ login_token: token }));
  }
  if (kind === 'logout') actions.push(userLogout());
  if (COIN_CURRENCY_CONFIG.p2p_coins?.includes(coin)) actions.push(NativeAppActions.setMode(coin));
  actions.push(...placeActions(link.pathComponents));
  // Without a token it is the address of the login page.
  return kind === 'login' && !token ? [...actions, ...navigateActions(link)] : actions;
}
