import { StyleSheet, View } from 'react-native';
import { getCurrentCountryName, useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { PAGE_HEADING } from '@/ui/base/pageHeading';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';

interface Props {
  onDark?: boolean;
  /** Also why one can trust it, where there is room. */
  hasFacts?: boolean;
}

const facts = [
  { icon: 'lock', words: 'home_fact_locked' },
  { icon: 'clock', words: 'home_fact_fast' },
  { icon: 'headset', words: 'home_fact_support' },
] as const;

/** Tells a stranger what this is. */
export function Welcome({ onDark = false, hasFacts = false }: Props) {
  const currency = useServerEnv('current_currency', '').toUpperCase();
  const color = onDark ? 'lightPurple800' : 'text600';
  return (
    <View style={styles.words}>
      <VText heading={PAGE_HEADING} type={hasFacts ? 'd4' : 'h3'} color={onDark ? 'white' : 'text900'}>
        {translate('home_welcome', { currency })}
      </VText>
      <VText type={hasFacts ? 'l2' : 'l3'} color={color}>
        {translate('home_people', { country: getCurrentCountryName() })}
      </VText>
      {hasFacts &&
        facts.map(({ icon, words }) => (
          <View key={icon} style={styles.fact}>
            <Icon name={icon} size={20} color="lightPurple700" />
            <VText color={color}>{translate(words)}</VText>
          </View>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  words: { gap: 4 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 10 },
});
