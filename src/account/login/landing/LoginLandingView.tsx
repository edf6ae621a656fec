/*
 * Draws the login page from props: the email form first and, where social logins are supported,
 * the buttons for Google, Facebook and Apple below it. A press on one of these first collects the
 * merchant's reference and the visitor id, and then calls the matching callback. The flags in
 * `requests` come back down as the loading state of the form and of each button.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import type { Location } from '@/navigation';
import { Container } from '@/ui/base/Container';
import { COLORS } from '@/ui/kit/config/colors';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import type { requestLogin, requestLoginApple, requestLoginFacebook, requestLoginGoogle } from '../actions';
import { LoginCard } from '../LoginStep';
import type { LoginState } from '../slice';
import { getFpVisitorId } from '../visitor';
import { EmailForm } from './EmailForm';
import { GoogleLoginButton } from './GoogleLoginButton';
import { Reassurance } from './Reassurance';
import { SimpleSocialLoginButton } from './SimpleSocialLoginButton';
import { isEmbbedBrowser, isSocialLoginSupported, loginWithAppleSupported } from './support';

/**
 * Takes the argument type from the action creator, so a changed payload shows up here as a type
 * error. The constraint uses `never` because parameters are compared in reverse: a creator with
 * any one payload type fits it.
 */
type Ask<Creator extends (payload: never) => unknown> = (payload: Parameters<Creator>[0]) => void;

interface Props {
  /** An address that was typed before. */
  email?: string;
  /**
   * Partial, and absent when there is no page before this one, hence the optional chaining at each
   * step to the merchant's reference.
   */
  prevLocation?: Partial<Location>;
  isAppleLoginEnabled?: boolean;
  /**
   * One submitting flag for each way in, so that the loading sign appears at the button that was
   * pressed.
   */
  requests: LoginState;
  requestLogin: Ask<typeof requestLogin>;
  requestLoginGoogle: Ask<typeof requestLoginGoogle>;
  requestLoginFacebook: Ask<typeof requestLoginFacebook>;
  requestLoginApple: Ask<typeof requestLoginApple>;
}

/** The front door: one way in for those who have an account and those who want one. */
export function LoginLandingView(props: Props) {
  // Picks between two layouts. Wide puts the promise and `Reassurance` beside a card of 440;
  // narrow leaves out the promise and puts `Reassurance` under the card, so it is drawn once
  // either way.
  const wide = useLgScreen();
  return (
    <Container>
      <View style={[styles.page, wide && styles.wide]}>
        {wide && (
          <View style={styles.promise}>
            <VText type="d4">{translate('login_promise')}</VText>
            <Reassurance />
          </View>
        )}
        <View style={wide ? styles.card : undefined}>
          <LoginCard title={translate('login_title')} intro={translate('login_intro')}>
            <EmailForm
              email={props.email}
              submitting={Boolean(props.requests.loginSubmitting)}
              onSubmit={props.requestLogin}
            />
            {isSocialLoginSupported() && <OtherAccounts {...props} />}
          </LoginCard>
        </View>
        {!wide && <Reassurance />}
      </View>
    </Container>
  );
}

/**
 * Receives all props of the view but reads just those for the social logins. Inside an embedded
 * browser a sentence replaces the Google button, while Facebook and Apple do not depend on that
 * check.
 */
function OtherAccounts({
  prevLocation,
  isAppleLoginEnabled,
  requests,
  requestLoginGoogle,
  requestLoginFacebook,
  requestLoginApple,
}: Props) {
  /** Set when somebody comes from a merchant's product, who is to be thanked for it. */
  const getMerchantProductRef = () => prevLocation?.payload?.merchant_product_ref as string | undefined;
  // The merchant's reference is read at once and the visitor id awaited after it. The login
  // callback runs when both are there, so a rejected id means that no request is sent.
  const getDetails = async () => ({ merchantProdRef: getMerchantProductRef(), fpVisitorId: await getFpVisitorId() });

  // Google's request has two layers: what the button passes goes in `payload`, and the details go
  // in `actionPayload`. Facebook and Apple take the details as the whole argument.
  const googleLogin = async (payload?: unknown) => requestLoginGoogle({ payload, actionPayload: await getDetails() });
  const facebookLogin = async () => requestLoginFacebook(await getDetails());
  const appleLogin = async () => requestLoginApple(await getDetails());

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
          loading={requests.loginGoogleSubmitting}
          onClick={googleLogin}
        />
      )}
      <SimpleSocialLoginButton
        iconName="facebook-circle"
        iconColor="facebook"
        value={translate('login_with_company', { company: 'Facebook' })}
        loading={requests.loginFacebookSubmitting}
        onClick={facebookLogin}
      />
      {loginWithAppleSupported(isAppleLoginEnabled) && (
        <SimpleSocialLoginButton
          iconName="apple"
          iconColor="black"
          value={translate('login_with_company', { company: 'Apple' })}
          loading={requests.loginAppleSubmitting}
          onClick={appleLogin}
        />
      )}
    </View>
  );
}

/**
 * `wide` comes after `page` in the style array, so its values win: the gap grows from 24 to 64 and
 * the vertical padding from 16 to 56.
 */
const styles = StyleSheet.create({
  page: { gap: 24, paddingVertical: 16 },
  wide: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 64, paddingVertical: 56 },
  promise: { flex: 1, maxWidth: 520, gap: 32 },
  card: { width: 440 },
  accounts: { gap: 12 },
  or: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  line: { flex: 1, height: 1, backgroundColor: COLORS.gray200 },
});
