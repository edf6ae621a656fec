import { StyleSheet, View } from 'react-native';
import { getCountryOptions } from '@/core/env';
import { CountryFlag } from '@/ui/classic/CountryFlag';
import { PlainText } from '@/ui/classic/PlainText';

/** The markets to choose from, each with its flag. */
export const marketOptions = () =>
  getCountryOptions().map(({ value, label }) => ({ value, label: <Market code={value} name={label} /> }));

/** The search of a list looks through the name. */
const Market = ({ code, name }: { code: string; name: string }) => (
  <View style={styles.market}>
    <CountryFlag country={code} />
    <PlainText size={16}>{name}</PlainText>
  </View>
);

const styles = StyleSheet.create({ market: { flexDirection: 'row', alignItems: 'center', gap: 12 } });
