/*
 * Draws a banner with one button that leads into trading. The target is not fixed here:
 * useMainFeatureEntry supplies the route, and the press handler adds the source of the visit.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { useMainFeatureEntry } from '@/navigation';
import { Section } from '@/ui/classic/Section';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';

/** For whoever has read to the end: the way into the first trade. */
export const StartTradingSection = memo(() => {
  const stateGo = useStateGo();
  // Read while rendering, so a press uses the entry of the latest render. The query is written
  // after the spread and replaces one that the entry may bring; the two are not merged.
  const entry = useMainFeatureEntry();
  return (
    <Section size="md" negative backgroundImage="/trade-now-background.png" backgroundImageResizeMode="stretch">
      <View style={styles.middle}>
        <VText heading={3} type="h3" align="center" color="white">
          {translate('home_start_trading_title')}
        </VText>
        <Button
          title={translate('home_start_trading_cta')}
          backgroundColor="green500"
          onPress={() => stateGo({ ...entry, query: { utm_source: 'homepage_invest_now' } })}
        />
      </View>
    </Section>
  );
});

const styles = StyleSheet.create({ middle: { alignItems: 'center', gap: 24, paddingVertical: 16 } });
