/*
 * Shows the address, mail and phone number for the reader's country, followed by the support
 * section. The contact comes from the server environment, so a change there redraws the page.
 * ContactFact decides how a filled or empty value looks.
 */
import { StyleSheet, View } from 'react-native';
import { useServerEnv } from '@/core/env';
import ContactSupportContainer from '@/features/verification/contact-support';
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import NotFoundPage from '@/navigation/pages/NotFoundPage';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { VImage } from '@/ui/classic/VImage';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { Facts } from '@/ui/shared/Facts';
import { useStructuredData } from '../useStructuredData';
import { ContactFact } from './ContactFact';

/** Each way stands there even when the country has nothing for it. */
export function ContactUsView() {
  // Both hooks stand above the early return because React needs the same hooks in the same order
  // on every render, with or without a contact.
  useStructuredData('ContactPage', translate('contact_us'));
  const contact = useServerEnv('country_contact');
  // A country with no contact record gets the not-found page; a record with empty fields still
  // gets this page.
  if (!contact) return <NotFoundPage />;
  // An empty email still produces the href 'mailto:', but ContactFact tests the value first and
  // draws '--', so that link doesn't appear.
  const { address, email, phone_number } = contact;
  return (
    <ContainerCompact testID="contact-us-container">
      <PageHead title={translate('contact_us')} />
      <Card>
        <View style={styles.welcome}>
          <View style={styles.picture}>
            <VImage src="/about/bitcoin-about.png" height="100%" lazyload={false} />
          </View>
          <VText type="l1" style={styles.words}>
            {translate('love_to_hear_from_you')}
          </VText>
        </View>
        <Facts>
          <ContactFact label={translate('contact_address')} value={address} />
          <ContactFact label={translate('email')} value={email} href={`mailto:${email}`} />
          <ContactFact label={translate('contact_phone_number')} value={phone_number} />
        </Facts>
      </Card>
      <ContactSupportContainer />
    </ContainerCompact>
  );
}

/**
 * The fixed box of 96 by 96 gives the picture's height of 100% something to refer to.
 */
const styles = StyleSheet.create({
  welcome: { flexDirection: 'row', alignItems: 'center', gap: 16, marginBottom: 16 },
  picture: { width: 96, height: 96 },
  words: { flex: 1 },
});
