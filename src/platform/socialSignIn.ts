import type { SignInResponse } from '@react-native-google-signin/google-signin';
import * as AppleAuthentication from 'expo-apple-authentication';
import { AuthRequest, type AuthRequestConfig, exchangeCodeAsync, makeRedirectUri, Prompt } from 'expo-auth-session';
import type { SocialSignIn } from './records';
import { settings } from './settings';
import { isAndroid } from './target';

const google = {
  authorizationEndpoint: 'https://accounts.google.com/o/oauth2/v2/auth',
  tokenEndpoint: 'https://oauth2.googleapis.com/token',
};
const facebook = { authorizationEndpoint: 'https://www.facebook.com/v21.0/dialog/oauth' };

/**
 * Lets the user sign in on the company's own page, and gives its code with what belongs to it. The app never sees a
 * password.
 */
async function askForCode(
  service: { authorizationEndpoint: string },
  { native, ...config }: Omit<AuthRequestConfig, 'redirectUri'> & { native: string },
) {
  const redirectUri = makeRedirectUri({ native });
  const request = new AuthRequest({ ...config, redirectUri });
  const answer = await request.promptAsync(service);
  if (answer.type === 'locked') throw { error: 'Signin is in process' };
  if (answer.type !== 'success' && answer.type !== 'error') throw { error: 'CANCELLED' };
  if (answer.type === 'error') throw { error: answer.error?.message ?? 'The sign-in failed' };
  return { code: answer.params.code ?? '', redirectUri, verifier: request.codeVerifier ?? '' };
}

/** The phone's own dialog: Google leads no page back into an Android app. */
async function askGoogleOnAndroid() {
  const { GoogleSignin } = await import('@react-native-google-signin/google-signin');
  GoogleSignin.configure({ webClientId: settings.GOOGLE_CLIENT_ID });
  await GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: true });
  // The user chooses the account each time: the last one signed in may be somebody else's.
  if (GoogleSignin.hasPreviousSignIn()) await GoogleSignin.signOut();
  // Checked for browsers, the package's types tell of another answer.
  const answer = (await GoogleSignin.signIn()) as unknown as SignInResponse;
  if (answer.type === 'cancelled') throw { error: 'CANCELLED' };
  return answer.data.idToken;
}

async function askGoogleOnIphone() {
  const clientId = settings.GOOGLE_CLIENT_ID;
  const { code, redirectUri, verifier } = await askForCode(google, {
    clientId,
    scopes: ['openid', 'email', 'profile'],
    prompt: Prompt.SelectAccount,
    native: 'com.vantorix.app:/signed-in',
  });
  const extraParams = { code_verifier: verifier };
  return (await exchangeCodeAsync({ clientId, code, redirectUri, extraParams }, google)).idToken;
}

const clientIds = { GOOGLE: settings.GOOGLE_CLIENT_ID, FACEBOOK: settings.FACEBOOK_APP_ID };

export const { canSignInWith, cameBackFrom, prepareGoogle, signInGoogle, signInFacebook, signInApple }: SocialSignIn = {
  // An iPhone vouches for the app itself.
  canSignInWith: company => company === 'APPLE' || Boolean(clientIds[company]),
  cameBackFrom: () => undefined,
  async prepareGoogle() {}, // the phone's own dialog opens at once
  async signInGoogle() {
    const idToken = await (isAndroid ? askGoogleOnAndroid() : askGoogleOnIphone());
    if (!idToken) throw { error: 'Response from google is invalid: idToken is null' };
    return { google_token: idToken };
  },
  async signInFacebook() {
    const clientId = settings.FACEBOOK_APP_ID;
    const { code, redirectUri, verifier } = await askForCode(facebook, {
      clientId,
      scopes: ['public_profile', 'email'],
      native: `fb${clientId}://authorize`, // the only way back that Facebook takes
    });
    // The code is worth something only to whoever has Facebook's secret for this app: our server.
    return { facebook_code: code, facebook_redirect_uri: redirectUri, facebook_code_verifier: verifier };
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
