/*
 * Offers the social logins without any props: it reads the route, the server's setting and the
 * running requests itself, and dispatches the login actions directly. Each press first builds the
 * details, then sends them with the action of that company. Google gives way to a sentence inside
 * embedded browsers, and Apple appears when both the platform and the server's setting allow it.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { useRouteLocation } from '@/navigation';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { requestLoginApple, requestLoginFacebook, requestLoginGoogle } from '../actions';
import { useIsLoginAppleSubmitting, useIsLoginFacebookSubmitting, useIsLoginGoogleSubmitting } from '../hooks';
import { getFpVisitorId } from '../visitor';
import { GoogleLoginButton } from './GoogleLoginButton';
import { SimpleSocialLoginButton } from './SimpleSocialLoginButton';
import { isEmbbedBrowser, loginWithAppleSupported } from './support';

/** The way in with an account at Google, Facebook or Apple. */
export function OtherAccounts() {
  const dispatch = useDispatch();
  const { prev } = useRouteLocation();
  // Runs at the press and not while drawing. The action is dispatched after the visitor id has
  // arrived, so until then the submitting flags have not been touched by this press.
  const getDetails = async () => ({
    // Somebody who comes from a merchant's product brings the merchant a thank-you.
    merchantProdRef: prev?.payload?.merchant_product_ref as string | undefined,
    fpVisitorId: await getFpVisitorId(),
  });
  // Google's details are wrapped in `actionPayload`; the other two actions take the same object
  // bare.
  const googleLogin = async () => dispatch(requestLoginGoogle({ actionPayload: await getDetails() }));
  const facebookLogin = async () => dispatch(requestLoginFacebook(await getDetails()));
  const appleLogin = async () => dispatch(requestLoginApple(await getDetails()));

  // Three separate flags, so a running Google login shows its loading sign at Google's button and
  // not at the others.
  const isGoogleRunning = useIsLoginGoogleSubmitting();
  const isFacebookRunning = useIsLoginFacebookSubmitting();
  const isAppleRunning = useIsLoginAppleSubmitting();
  // `useServerEnv` is a hook and therefore called here in every render, not inside the condition
  // below. A setting that is still undefined counts as off, and `true` alone is not enough: in the
  // older app around the website the button stays hidden.
  const isAppleOffered = loginWithAppleSupported(useServerEnv('isAppleLoginEnabled'));

  return (
    <View style={styles.accounts}>
      <View style={styles.or}>
        <View style={styles.line} />
        <VText color="text500">{translate('or')}</VText>
        <View style={styles.line} />
      </View>
      {isEmbbedBrowser() ? (
        <VText color="text600">{translate('login_google_needs_browser')}</VText>
      ) : (
        <GoogleLoginButton
          iconName="google"
          value={translate('login_with_company', { company: 'Google' })}
          loading={isGoogleRunning}
          onClick={googleLogin}
        />
      )}
      <SimpleSocialLoginButton
        iconName="facebook-circle"
        iconColor="facebook"
        value={translate('login_with_company', { company: 'Facebook' })}
        loading={isFacebookRunning}
        onClick={facebookLogin}
      />
      {isAppleOffered && (
        <SimpleSocialLoginButton
          iconName="apple"
          iconColor="black"
          value={translate('login_with_company', { company: 'Apple' })}
          loading={isAppleRunning}
          onClick={appleLogin}
        />
      )}
    </View>
  );
}

/**
 * Both lines have `flex: 1` and share the width left by the word between them, which keeps it
 * centred in any language.
 */
const styles = StyleSheet.create({
  accounts: { gap: 12 },
  or: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  line: { flex: 1, height: 1, backgroundColor: COLORS.gray200 },
});
