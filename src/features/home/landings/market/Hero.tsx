/*
 * Draws the dark violet band at the top of a market's page, with title, explanation and whatever
 * the page puts below them. The title names the current currency and the text names the current
 * country, so one component serves several markets. The page passes its prices and its button as
 * children, and they share the column's spacing of 24.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { displayCurrency } from '@/core/amounts';
import { getCurrentCountryName, useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { Container } from '@/ui/base/Container';
import { COLORS } from '@/ui/kit/config/colors';
import { useLgScreen } from '@/ui/kit/config/screens';
import { LandingTitle } from '@/ui/kit/LandingTitle';
import { VText } from '@/ui/kit/VText';

/** What this is, for somebody who has never heard of it. Below it stands what to do next. */
export function Hero({ children }: { children: ReactNode }) {
  const isWide = useLgScreen();
  const currency = displayCurrency(useServerEnv('current_currency', ''));
  return (
    <View style={styles.band}>
      <Container>
        <View style={styles.content}>
          <LandingTitle color="white" align="center">
            {translate('landing_hero_title', { currency })}
          </LandingTitle>
          <VText type={isWide ? 'l1' : 'l2'} color="white" align="center" style={styles.text}>
            {translate('landing_hero_text', { country: getCurrentCountryName() })}
          </VText>
          {children}
        </View>
      </Container>
    </View>
  );
}

/**
 * Text stops growing at 640, so that its lines stay readable on wide screens, while the band's
 * colour runs on behind it.
 */
const styles = StyleSheet.create({
  band: { paddingVertical: 48, backgroundColor: COLORS.violet900 },
  content: { alignItems: 'center', gap: 24 },
  text: { maxWidth: 640 },
});
