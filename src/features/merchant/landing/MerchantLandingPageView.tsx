/*
 * Puts together the landing page for merchants: notices if there are some, then the sections from
 * header to questions. Whether payments are offered here feeds two places: the header gets it as
 * it is, while the red flash message also depends on who is reading.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { setTranslated, useServerEnv } from '@/core/env';
import { useFlashMessage } from '@/core/flash/useFlashMessage';
import { useCurrentUser, useIsLoggedIn } from '@/core/session';
import { translate } from '@/i18n';
import { NoticeMessages, useHasNoticeMessages } from '@/navigation/notices';
import { Container } from '@/ui/base/Container';
import { useIsOfferedHere, useMerchantCountry } from '../shared';
import { BusinessExpansionSection } from './BusinessExpansionSection';
import { FAQSection } from './FAQSection';
import { HeaderSection } from './HeaderSection';
import { IntegrationSection } from './IntegrationSection';
import { SubHeadingSection } from './SubHeadingSection';
import { SupportedCoinsSection } from './SupportedCoinsSection';

export function MerchantLandingPageView() {
  const { addFlashMessage } = useFlashMessage();
  const isOffered = useIsOfferedHere();
  const code = useMerchantCountry();
  // A code without a name is shown in capitals: 'za' reads 'ZA'.
  const country = useServerEnv('country_names', {})[code] ?? code.toUpperCase();
  const user = useCurrentUser();
  // A visitor who isn't logged in is known at once. Somebody logged in whose user record isn't
  // there yet is not, and a warning would come too early, since the record may hold the 'charge'
  // feature that rules it out.
  const isKnown = !useIsLoggedIn() || Boolean(user);
  // Whoever takes payments already can do so wherever they read this.
  const isRefused = !isOffered && isKnown && !user?.allowed_payment_gateway_features?.includes('charge');
  // Tied to isRefused alone, so other renders don't repeat the message.
  useEffect(() => {
    if (isRefused)
      addFlashMessage({
        type: 'danger',
        message: translate('vantorix_payment_gateway_not_supported_message', { country }),
      });
  }, [isRefused]);
  // The void makes the effect return undefined, because React takes a returned value for a cleanup
  // function.
  useEffect(() => void setTranslated(translate('vantorix_payment_gateway')), []);
  const hasNotices = useHasNoticeMessages(['payment_gateway_landing']);
  return (
    <View testID="merchant-landing" style={styles.page}>
      {hasNotices && (
        <Container testID="payment-gateway-landing-messages">
          <NoticeMessages places={['payment_gateway_landing']} />
        </Container>
      )}
      <HeaderSection isOffered={isOffered} />
      <SubHeadingSection />
      <BusinessExpansionSection />
      <SupportedCoinsSection />
      <IntegrationSection />
      <FAQSection />
    </View>
  );
}

const styles = StyleSheet.create({ page: { gap: 24 } });
