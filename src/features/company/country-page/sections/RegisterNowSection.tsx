/*
 * Draws a closing banner with a heading and a button that leads to the login page. The heading and
 * label come from the caller, while the query sent along with the login route depends on the
 * reader's current market.
 */
import { StyleSheet, View } from 'react-native';
import { useServerEnv } from '@/core/env';
import { useStateGo } from '@/core/location';
import { Section } from '@/ui/classic/Section';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';

/** By the market that the reader is in, whichever country's page it is. */
const campaigns: Record<string, Record<string, unknown>> = {
  za: { app: 1, utm_source: 'lp-footer', utm_medium: '230301_za', utm_campaign: 'lp-footer_230301_za' },
};

/** For whoever has read this far: the way in. */
export function RegisterNowSection({ head, registerLabel }: { head: string; registerLabel: string }) {
  const stateGo = useStateGo();
  // A market with an entry sends its campaign fields along, so `za` adds `app` and the three
  // `utm_` values. Any market without one falls back to an empty query, and the button still
  // works.
  const query = campaigns[useServerEnv('current_country', '')] ?? {};
  return (
    <Section size="lg" negative backgroundImage="/forum-hero-background.png" testID="country-register">
      <View style={styles.middle}>
        <VText heading={3} size={24} bold align="center" color="white">
          {head}
        </VText>
        <Button size="large" wider title={registerLabel} onPress={() => stateGo({ type: 'root.login', query })} />
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({ middle: { alignItems: 'center', gap: 24 } });
