import { askText } from './dialog.web';
import type { SocialSignIn } from './records';
import { isWeb } from './target';
import { word } from './words';

/** The sandbox takes the e-mail address itself for the company's token: it signs in whoever has it. */
async function ask(company: string) {
  const email = await askText(company, word('sign_in_with_account'), 'linh@example.com');
  // Google's own script has another word for it than the phones.
  if (!email) throw { error: isWeb && company === 'Google' ? 'popup_closed_by_user' : 'CANCELLED' };
  return email;
}

export const { prepareGoogle, signInGoogle, signInFacebook, signInApple }: SocialSignIn = {
  prepareGoogle: async () => {},
  signInGoogle: async () => ({ google_token: await ask('Google') }),
  signInFacebook: async () => ({ facebook_token: await ask('Facebook') }),
  async signInApple() {
    const email = await ask('Apple');
    return { apple_token: email, apple_user_id: email, sub: email, email, email_verified: 1 };
  },
};
