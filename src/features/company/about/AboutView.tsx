/*
 * Shows the company's description followed by a card of mail addresses, with a picture beside them
 * when there is room. The coin's name comes from the server environment and is filled into the
 * text; the addresses come from mailboxes and are drawn by Mailbox.
 */
import { StyleSheet, View } from 'react-native';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { Container } from '@/ui/base/Container';
import { VImage } from '@/ui/classic/VImage';
import { Card } from '@/ui/kit/Card';
import { useMdScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import { Reading } from '@/ui/shared/Reading';
import { useStructuredData } from '../useStructuredData';
import { Mailbox } from './Mailbox';
import { mailboxes } from './mailboxes';

/**
 * The mailboxes are built during rendering, so their words and addresses are read afresh each
 * time. Their keys use the index because the support address appears twice, and a key made from
 * the email would repeat.
 */
export function AboutView() {
  useStructuredData('AboutPage', translate('cano_title_root_about'));
  const coin = useServerEnv('coin_currency_name', 'Bitcoin');
  // On a narrower screen the picture isn't rendered at all, and the styles become false, which
  // React Native ignores, so the words take the normal column.
  const hasRoom = useMdScreen();
  return (
    <Container testID="about-container">
      <PageHead title={translate('cano_title_root_about')} />
      <View style={hasRoom && styles.beside}>
        <View style={hasRoom && styles.words}>
          <Reading>
            <VText heading={2} type="h4">
              {translate('canoTitle')}
            </VText>
            <VText type="l2">{translate('vantorixDetail', { coin })}</VText>
            <VText type="l2">{translate('vantorixGrowth')}</VText>
            <Card>
              <VText heading={3} type="h6" style={styles.contact}>
                {translate('about_contact')}
              </VText>
              {mailboxes().map((mailbox, index) => (
                <Mailbox key={`support${index}`} {...mailbox} />
              ))}
            </Card>
          </Reading>
        </View>
        {hasRoom && (
          <View style={styles.picture}>
            <VImage src="/about/bitcoin-about.png" height="100%" />
          </View>
        )}
      </View>
    </Container>
  );
}

/**
 * The words take the width that the picture's quarter and the gap of 32 leave over.
 */
const styles = StyleSheet.create({
  beside: { flexDirection: 'row', justifyContent: 'space-between', gap: 32 },
  words: { flex: 1 },
  picture: { width: '25%', aspectRatio: 1 },
  contact: { marginBottom: 8 },
});
