/*
 * Shows three reasons to trade as cards, followed by a button whose action the page supplies.
 * Keeping `onPress` outside lets each market send the reader to its own target. Only the payment
 * card's text depends on the market, through the currency's display name.
 */
import { StyleSheet, View } from 'react-native';
import { displayCurrency } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { CallToAction } from './CallToAction';
import { InfoText } from './InfoText';
import { LandingSection } from './LandingSection';
import { Point } from './Point';

/** Why somebody should trade here. */
export function SellingPoints({ onPress }: { onPress(): void }) {
  const currency = displayCurrency(useServerEnv('current_currency', ''));
  return (
    <LandingSection>
      <InfoText heading={translate('landing_points_title')} subHeading={translate('landing_points_text')} />
      <View style={styles.points}>
        <Point icon="lock" title={translate('landing_locked_title')} text={translate('landing_locked_text')} />
        <Point
          icon="bank"
          title={translate('landing_payment_title')}
          text={translate('landing_payment_text', { currency })}
        />
        <Point icon="chat" title={translate('landing_support_title')} text={translate('landing_support_text')} />
      </View>
      <CallToAction title={translate('register_now')} onPress={onPress} />
    </LandingSection>
  );
}

/**
 * Each Point starts from a basis of 260 and grows. Three of them need 3 × 260 + 2 × 12 = 804; in a
 * narrower row the last one wraps and fills its own line.
 */
const styles = StyleSheet.create({ points: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 } });
