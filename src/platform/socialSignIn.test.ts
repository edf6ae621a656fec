/*
 * Checks the phone's Google and Facebook sign-in against mocked packages, so no dialog opens. The
 * mocks note in `mockAsked` what they were given, and the tests compare that with the returned
 * tokens.
 */
import { signInFacebook, signInGoogle } from './socialSignIn';

/**
 * Jest lifts `jest.mock` above the imports and lets its factories name only outer variables that
 * begin with `mock`.
 */
const mockAsked: unknown[] = [];
jest.mock('./settings', () => ({ settings: { GOOGLE_CLIENT_ID: 'our-website', FACEBOOK_APP_ID: '4711' } }));
jest.mock('expo-apple-authentication', () => ({}));
jest.mock('expo-auth-session', () => ({
  makeRedirectUri: ({ native }: { native: string }) => native,
  AuthRequest: class {
    codeVerifier = 'known to the phone';
    constructor({ redirectUri }: { redirectUri: string }) {
      mockAsked.push(redirectUri);
    }
    promptAsync = async () => ({ type: 'success', params: { code: 'of Facebook' } });
  },
}));
/**
 * Taken from the front, one for each `signIn`: the first call is cancelled, the second gets the
 * token, so the order of the calls in the test counts.
 */
const mockAnswers: object[] = [{ type: 'cancelled' }, { type: 'success', data: { idToken: 'of Google' } }];
jest.mock('@react-native-google-signin/google-signin', () => ({
  GoogleSignin: {
    configure: (choice: object) => mockAsked.push(choice),
    hasPlayServices: async () => true,
    hasPreviousSignIn: () => false,
    signIn: async () => mockAnswers.shift(),
  },
}));
beforeEach(() => {
  // Emptied in place, because the mocks hold on to this same array.
  mockAsked.length = 0;
});

test("on Android Google is asked by the phone's own dialog, for a token that our server takes", async () => {
  await expect(signInGoogle()).rejects.toEqual({ error: 'CANCELLED' });
  expect(await signInGoogle()).toEqual({ google_token: 'of Google' });
  expect(mockAsked[0]).toEqual({ webClientId: 'our-website' });
});

test('Facebook leads back by the one address it takes, with a code that only our server can use', async () => {
  expect(await signInFacebook()).toEqual({
    facebook_code: 'of Facebook',
    facebook_redirect_uri: 'fb4711://authorize',
    facebook_code_verifier: 'known to the phone',
  });
  expect(mockAsked).toEqual(['fb4711://authorize']);
});
