import type { SignInCompany } from '@/platform/records';
import { settings } from '@/platform/settings';
import { signInApple, signInFacebook, signInGoogle } from '@/platform/socialSignIn';
import { isTestEnv, isWebviewApp } from '@/platform/target';

const companies = {
  GOOGLE: { signIn: signInGoogle, token: 'google_token' },
  FACEBOOK: { signIn: signInFacebook, token: 'facebook_token' },
  APPLE: { signIn: signInApple, token: 'apple_token' },
};

/**
 * What a company says about its user, for our server to check. A test build asks no company. `details` are there again
 * when the question has led away from the website and back.
 */
export async function socialAuth(company: SignInCompany, details?: object): Promise<Record<string, unknown>> {
  if (!Object.hasOwn(companies, company)) throw new Error('Unknown OAuth Provider');
  // Inside the older phone app, these companies let nobody sign in: the app around the page does it.
  if (isWebviewApp) return (await import('@/navigation/shell-bridge')).socialAuth(company);
  const { signIn, token } = companies[company];
  return isTestEnv ? { [token]: settings.TEST_SIGN_IN_TOKEN } : { ...(await signIn(details)) };
}
