/*
 * Puts the questions of kyc_faq and the ways to reach support under a back button. Being logged in
 * decides where that button leads, to the verification page or the landing page. The server's
 * locale picks the language of the questions and is logged with each click on one.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { FrequentlyAskedQuestion } from '@/company/questions';
import { sendEventLog } from '@/core/analytics';
import { useStateGo } from '@/core/app-state';
import { useServerEnv } from '@/core/env';
import { useIsLoggedIn } from '@/core/session';
import { ContainerCompact } from '@/ui/atoms/ContainerCompact';
import { HeaderBackButton } from '@/ui/kit/HeaderBackButton';
import ContactSupportContainer from '../../contact-support';

/** What people ask about verification, also before they have an account. */
export function KycFaqPage() {
  const stateGo = useStateGo();
  const isLoggedIn = useIsLoggedIn();
  const locale = useServerEnv('locale', 'en');
  // Logged once when the page is mounted, not again when the locale or the login changes.
  useEffect(() => sendEventLog('Open KYC FAQ'), []);
  return (
    <ContainerCompact testID="kyc-faq">
      <HeaderBackButton onPress={() => stateGo({ type: isLoggedIn ? 'root.kyc' : 'root.landing' })} />
      <View style={{ gap: 16, paddingVertical: 12 }}>
        <FrequentlyAskedQuestion
          pageId="kyc_faq"
          lang={locale}
          onQuestionClick={({ title }) => sendEventLog('Click on a question in FAQ', { title, locale })}
        />
        <ContactSupportContainer />
      </View>
    </ContainerCompact>
  );
}
