/*
 * Greets a visitor with a title naming the local currency, a line naming the country, and a short
 * list of facts. The two flags are independent: onDark changes only colours, while isWide sets the
 * text size and how many facts are shown.
 */
import { StyleSheet, View } from 'react-native';
import { getCurrentCountryName, useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { Icon } from '@/ui/kit/Icon';
import { LandingTitle } from '@/ui/kit/LandingTitle';
import { VText } from '@/ui/kit/VText';

interface Props {
  onDark?: boolean;
  isWide?: boolean;
}

/**
 * The icon name is also the React key and what the filter goes by, so each must be unique.
 * Renaming 'clock' here alone would bring that fact back on narrow screens, where two of the three
 * are meant to show.
 */
const facts = [
  { icon: 'lock', words: 'home_fact_locked' },
  { icon: 'clock', words: 'home_fact_fast' },
  { icon: 'headset', words: 'home_fact_support' },
] as const;

/** Tells a stranger what this is, and why one can trust it. On a phone what protects their money comes before speed. */
export function Welcome({ onDark = false, isWide = false }: Props) {
  const currency = useServerEnv('current_currency', '').toUpperCase();
  const color = onDark ? 'lightPurple800' : 'text600';
  return (
    <View style={styles.words}>
      <LandingTitle color={onDark ? 'white' : 'text900'}>{translate('home_welcome', { currency })}</LandingTitle>
      <VText type={isWide ? 'l2' : 'l3'} color={color}>
        {translate('home_people', { country: getCurrentCountryName() })}
      </VText>
      {facts
        .filter(({ icon }) => isWide || icon !== 'clock')
        .map(({ icon, words }) => (
          <View key={icon} style={styles.fact}>
            <Icon name={icon} size={20} color={onDark ? 'lightPurple700' : 'primaryA'} />
            <VText color={color} style={styles.fitting}>
              {translate(words)}
            </VText>
          </View>
        ))}
    </View>
  );
}

/**
 * Text in a row does not shrink by default in React Native; flexShrink makes a long fact wrap
 * beside its icon instead of running out of the row.
 */
const styles = StyleSheet.create({
  words: { gap: 4 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 10 },
  fitting: { flexShrink: 1 },
});
