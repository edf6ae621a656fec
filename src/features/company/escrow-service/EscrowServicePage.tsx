/*
 * Explains the escrow service as a fixed sequence: an introduction, the numbered steps of a trade,
 * what to do in case of trouble, and a link to the trading rules. The steps and troubles are lists
 * of short names from which the translation keys are built, so the wording lives in the
 * translations and the order lives here.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { Container } from '@/ui/base/Container';
import { VText } from '@/ui/kit/VText';
import { Reading } from '@/ui/shared/Reading';
import { RootLink } from '@/ui/shared/RootLink';
import { useScreenTitle } from '../useScreenTitle';
import { useStructuredData } from '../useStructuredData';
import { Step } from './Step';

/**
 * Each name needs two texts: `lock` reads `escrow_lock` for the title and `escrow_lock_text` for
 * the body. The position gives the number shown, so `lock` is 1 and `release` is 3, and moving a
 * name renumbers the steps.
 */
const steps = ['lock', 'pay', 'release'] as const;
/**
 * These follow the same pattern of keys, but they carry no numbers.
 */
const troubles = ['unpaid', 'unreleased', 'limits'] as const;
const tradingRules = { type: 'root.policy', payload: { page: 'trading' } };

export function EscrowServicePage() {
  useScreenTitle(translate('escrowedCanoTitle'));
  useStructuredData('WebPage', translate('main_title_escrowService'));
  return (
    <Container testID="escrow-service">
      <PageHead title={translate('main_title_escrowService')} />
      <Reading>
        <VText type="l1" color="text700">
          {translate('escrow_intro')}
        </VText>
        <View role="list" style={styles.steps}>
          {steps.map((name, index) => (
            <Step
              key={name}
              number={index + 1}
              title={translate(`escrow_${name}`)}
              text={translate(`escrow_${name}_text`)}
            />
          ))}
        </View>
        <VText type="h4" heading={2} style={styles.section}>
          {translate('escrow_trouble')}
        </VText>
        {troubles.map(name => (
          <View key={name} style={styles.trouble}>
            <VText type="h6" heading={3}>
              {translate(`escrow_${name}`)}
            </VText>
            <VText type="l2" color="text700">
              {translate(`escrow_${name}_text`)}
            </VText>
          </View>
        ))}
        <RootLink to={tradingRules} isTarget>
          {translate('escrow_rules')}
        </RootLink>
      </Reading>
    </Container>
  );
}

const styles = StyleSheet.create({
  steps: { gap: 12 },
  section: { marginTop: 16 },
  trouble: { gap: 4 },
});
