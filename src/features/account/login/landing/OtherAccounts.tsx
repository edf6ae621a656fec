import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { useServerEnv } from '@/core/env';
import type { RootState } from '@/core/store';
import { translate } from '@/i18n';
import { useRouteLocation } from '@/navigation';
import type { SignInCompany } from '@/platform/records';
import { cameBackFrom } from '@/platform/socialSignIn';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { requestLoginApple, requestLoginFacebook, requestLoginGoogle, type SocialLoginDetails } from '../actions';
import { takeFragment } from '../google-callback/takeFragment';
import { useIsLoginAppleSubmitting, useIsLoginFacebookSubmitting, useIsLoginGoogleSubmitting } from '../hooks';
import { getFpVisitorId } from '../visitor';
import { GoogleLoginButton } from './GoogleLoginButton';
import { SimpleSocialLoginButton } from './SimpleSocialLoginButton';
import { isEmbbedBrowser, isOffered, loginWithAppleSupported } from './support';

const requests = {
  GOOGLE: (details: SocialLoginDetails) => requestLoginGoogle({ actionPayload: details }),
  FACEBOOK: requestLoginFacebook,
  APPLE: requestLoginApple,
};

/** The way in with an account at Google, Facebook or Apple. */
export function OtherAccounts() {
  const store = useStore<RootState>();
  const { prev } = useRouteLocation();
  const logIn = async (company: SignInCompany) => {
    // Somebody who comes from a merchant's product brings the merchant a thank-you.
    // The website asks for the login before it shows their payment: there they come straight from the product.
    const { merchant_product_ref: ordered, merchantProductRef: seen } = prev?.payload ?? {};
    const merchantProdRef = (ordered ?? seen) as string | undefined;
    store.dispatch(requests[company]({ merchantProdRef, fpVisitorId: await getFpVisitorId() }));
  };
  // The website leaves for the company's page, and goes on here when that has led back.
  useEffect(() => {
    const asked = cameBackFrom(takeFragment(store));
    if (asked) store.dispatch(requests[asked.company]({ ...asked.details }));
  }, [store]);

  const isGoogleRunning = useIsLoginGoogleSubmitting();
  const isFacebookRunning = useIsLoginFacebookSubmitting();
  const isAppleRunning = useIsLoginAppleSubmitting();
  const isAppleOffered = loginWithAppleSupported(useServerEnv('isAppleLoginEnabled'));
  if (!isOffered('GOOGLE') && !isOffered('FACEBOOK') && !isAppleOffered) return null;

  return (
    <View style={styles.accounts}>
      <View style={styles.or}>
        <View style={styles.line} />
        <VText color="text500">{translate('or')}</VText>
        <View style={styles.line} />
      </View>
      {isOffered('GOOGLE') &&
        (isEmbbedBrowser() ? (
          <VText color="text600">{translate('login_google_needs_browser')}</VText>
        ) : (
          <GoogleLoginButton
            iconName="google"
            value={translate('login_with_company', { company: 'Google' })}
            loading={isGoogleRunning}
            onClick={() => logIn('GOOGLE')}
          />
        ))}
      {isOffered('FACEBOOK') && (
        <SimpleSocialLoginButton
          iconName="facebook-circle"
          iconColor="facebook"
          value={translate('login_with_company', { company: 'Facebook' })}
          loading={isFacebookRunning}
          onClick={() => logIn('FACEBOOK')}
        />
      )}
      {isAppleOffered && (
        <SimpleSocialLoginButton
          iconName="apple"
          iconColor="black"
          value={translate('login_with_company', { company: 'Apple' })}
          loading={isAppleRunning}
          onClick={() => logIn('APPLE')}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  accounts: { gap: 12 },
  or: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  line: { flex: 1, height: 1, backgroundColor: COLORS.gray200 },
});
