/*
 * Signs users in on the website with Google, Facebook or Apple and returns the fields for each
 * company's token. `ask` gets the token, from the company's page or, in the sandbox, from a dialog
 * that asks for a mail address.
 */
import { askCompany, cameBackFrom as cameBack, clientIdOf } from './companyPage.web';
import { askText } from './dialog.web';
import type { SignInCompany, SocialSignIn } from './records';
import { settings } from './settings';
import { word } from './words';

const NAMES = { GOOGLE: 'Google', FACEBOOK: 'Facebook', APPLE: 'Apple' };

/** The sandbox takes the e-mail address itself for the company's token: it signs in whoever has it. */
async function askForAddress(company: SignInCompany) {
  const email = await askText(NAMES[company], word('sign_in_with_account'), 'linh@example.com');
  if (!email) throw { error: 'CANCELLED' };
  return email;
}

/**
 * Chosen once, when the module loads; `readApple` must follow the same setting, as a played token
 * is a bare address.
 */
const ask = settings.PLAYED_SIGN_IN ? askForAddress : askCompany;

/** Whose account it is stands in the middle part of Apple's token. */
function readApple(token: string): { sub: string; email?: string } {
  if (settings.PLAYED_SIGN_IN) return { sub: token, email: token };
  const [, facts = ''] = token.split('.');
  // Tokens are written in the URL-safe alphabet, which `atob` does not know: `ab-_` has to become
  // `ab+/` first.
  return JSON.parse(atob(facts.replace(/-/g, '+').replace(/_/g, '/')));
}

export const { canSignInWith, cameBackFrom, prepareGoogle, signInGoogle, signInFacebook, signInApple }: SocialSignIn = {
  // The sandbox offers each company, even one without a client id.
  canSignInWith: company => Boolean(settings.PLAYED_SIGN_IN || clientIdOf(company)),
  cameBackFrom: cameBack,
  prepareGoogle: async () => {},
  signInGoogle: async details => ({ google_token: await ask('GOOGLE', details) }),
  signInFacebook: async details => ({ facebook_token: await ask('FACEBOOK', details) }),
  async signInApple(details) {
    const apple_token = await ask('APPLE', details);
    const { sub, email } = readApple(apple_token);
    return { apple_token, apple_user_id: sub, sub, email, email_verified: 1 };
  },
};
