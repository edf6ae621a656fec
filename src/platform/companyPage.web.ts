import { browserPage } from './browserPage';
import { tabStorage } from './browserStorage.web';
import { randomText } from './randomText.web';
import type { SignInCompany, SignInQuestion } from './records';
import { settings } from './settings';

/** Where each company asks its user, what it wants to know from us, and what it calls its answer. */
const companies = {
  GOOGLE: {
    page: 'https://accounts.google.com/o/oauth2/v2/auth',
    ask: { response_type: 'id_token', scope: 'openid email profile', prompt: 'select_account' },
    token: 'id_token',
  },
  FACEBOOK: {
    page: 'https://www.facebook.com/v21.0/dialog/oauth',
    ask: { response_type: 'token', scope: 'public_profile,email' },
    token: 'access_token',
  },
  // Asked for the address as well, Apple would answer to a server only.
  APPLE: {
    page: 'https://appleid.apple.com/auth/authorize',
    ask: { response_type: 'code id_token', response_mode: 'fragment' },
    token: 'id_token',
  },
};

export const clientIdOf = (company: SignInCompany) =>
  ({ GOOGLE: settings.GOOGLE_CLIENT_ID, FACEBOOK: settings.FACEBOOK_APP_ID, APPLE: settings.APPLE_CLIENT_ID })[company];

const ASKED = 'sign-in-asked';
let answer: URLSearchParams | undefined;

/**
 * The company's token. Its own page takes the place of ours, as some browsers allow no second window, and leads back to
 * the login with the answer behind a "#"; asked once more there, this hands it out.
 */
export function askCompany(company: SignInCompany, details?: object): Promise<string> {
  const { page, ask, token } = companies[company];
  if (answer) {
    const [given, failure] = [answer.get(token), answer.get('error')];
    answer = undefined;
    if (given) return Promise.resolve(given);
    return Promise.reject({ error: /denied|cancel/.test(failure ?? '') ? 'CANCELLED' : failure });
  }
  const state = randomText();
  tabStorage.setItem(ASKED, JSON.stringify({ company, details, state }));
  const back = { redirect_uri: new URL('/login', browserPage.href()).href, state, nonce: state };
  browserPage.load(`${page}?${new URLSearchParams({ client_id: clientIdOf(company), ...ask, ...back })}`);
  // Whoever comes back by the browser's own button may find this page as they left it.
  return new Promise((_, reject) =>
    window.addEventListener('pageshow', ({ persisted }) => persisted && reject({ error: 'CANCELLED' })),
  );
}

/** Takes what stands behind the "#" when a company has led back here. A link made by a stranger signs nobody in. */
export function cameBackFrom(fragment: string): SignInQuestion | undefined {
  const asked = JSON.parse(tabStorage.getItem(ASKED) ?? '{}');
  tabStorage.removeItem(ASKED);
  const came = new URLSearchParams(fragment);
  if (!asked.state || came.get('state') !== asked.state) return undefined;
  answer = came;
  return asked;
}
