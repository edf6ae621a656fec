import * as AppleAuthentication from 'expo-apple-authentication';
import { AuthRequest, type AuthRequestConfig, exchangeCodeAsync, makeRedirectUri, Prompt } from 'expo-auth-session';
import { warmUpAsync } from 'expo-web-browser';
import type { SocialSignIn } from './records';
import { settings } from './settings';
import { isAndroid } from './target';

const google = {
  authorizationEndpoint: 'https://accounts.google.com/o/oauth2/v2/auth',
  tokenEndpoint: 'https://oauth2.googleapis.com/token',
};
const facebook = {
  authorizationEndpoint: 'https://www.facebook.com/v21.0/dialog/oauth',
  tokenEndpoint: 'https://graph.facebook.com/v21.0/oauth/access_token',
};

/** Lets the user sign in on the company's own page and trades the answer for tokens. The app never sees a password. */
async function signIn(service: typeof google, config: Omit<AuthRequestConfig, 'redirectUri'>) {
  const redirectUri = makeRedirectUri({ native: 'com.vantorix.app:/signed-in' });
  const request = new AuthRequest({ ...config, redirectUri });
  const answer = await request.promptAsync(service);
  if (answer.type === 'locked') throw { error: 'Signin is in process' };
  if (answer.type !== 'success' && answer.type !== 'error') throw { error: 'CANCELLED' };
  if (answer.type === 'error') throw { error: answer.error?.message ?? 'The sign-in failed' };
  return exchangeCodeAsync(
    {
      clientId: config.clientId,
      code: answer.params.code ?? '',
      redirectUri,
      extraParams: { code_verifier: request.codeVerifier ?? '' },
    },
    service,
  );
}

const clientIds = { GOOGLE: settings.GOOGLE_CLIENT_ID, FACEBOOK: settings.FACEBOOK_APP_ID };

export const { canSignInWith, cameBackFrom, prepareGoogle, signInGoogle, signInFacebook, signInApple }: SocialSignIn = {
  // An iPhone vouches for the app itself.
  canSignInWith: company => company === 'APPLE' || Boolean(clientIds[company]),
  cameBackFrom: () => undefined,
  async prepareGoogle() {
    // A phone without such a browser opens the page all the same, only later.
    if (isAndroid) await warmUpAsync().catch(() => {});
  },
  async signInGoogle() {
    // The user chooses the account each time: the last one signed in may be somebody else's.
    const { idToken } = await signIn(google, {
      clientId: settings.GOOGLE_CLIENT_ID,
      scopes: ['openid', 'email', 'profile'],
      prompt: Prompt.SelectAccount,
    });
    if (!idToken) throw { error: 'Response from google is invalid: idToken is null' };
    return { google_token: idToken };
  },
  async signInFacebook() {
    const { accessToken } = await signIn(facebook, {
      clientId: settings.FACEBOOK_APP_ID,
      scopes: ['public_profile', 'email'],
    });
    return { facebook_token: accessToken };
  },
  async signInApple() {
    try {
      const { identityToken, user, email } = await AppleAuthentication.signInAsync({
        requestedScopes: [AppleAuthentication.AppleAuthenticationScope.EMAIL],
      });
      const state = await AppleAuthentication.getCredentialStateAsync(user);
      const isSound = state === AppleAuthentication.AppleAuthenticationCredentialState.AUTHORIZED;
      if (!isSound || !identityToken) throw { error: 'CANCELLED' };
      return {
        apple_token: identityToken,
        apple_user_id: user,
        sub: user,
        email: email ?? undefined,
        email_verified: 1,
      };
    } catch (error) {
      if ((error as { code?: string }).code === 'ERR_REQUEST_CANCELED') throw { error: 'CANCELLED' };
      throw error;
    }
  },
};
