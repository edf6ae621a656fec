import { StyleSheet, View } from 'react-native';
import { getCountryOptions } from '@/core/env';
import { selectCountry, setLocale } from '@/core/location/actions';
import { getCurrentLanguageName, getCurrentLocale, getLanguageOptions, translate } from '@/i18n';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { CountryFlag } from '@/ui/components/CountryFlag';
import { CountryLabel } from '@/ui/components/CountryLabel';
import { PlainText } from '@/ui/components/PlainText';
import { useCountryAndLocale } from '../hooks';
import { MenuChoice } from './MenuChoice';
import { MenuSection } from './MenuSection';

/** In whose market one trades, and in which language the app speaks. */
export const MenuLocaleSection = withComponentMemo(() => {
  const [country] = useCountryAndLocale();
  return (
    <MenuSection>
      <MenuChoice
        icon="map-pin"
        title={translate('market')}
        current={<CountryLabel country={country} />}
        value={country}
        items={getCountryOptions().map(({ value, label }) => ({ value, label: <Market code={value} name={label} /> }))}
        choose={selectCountry}
      />
      <SelectLocale />
    </MenuSection>
  );
}, 'MenuLocaleSection');

const SelectLocale = () => (
  <MenuChoice
    icon="globe"
    title={translate('language')}
    current={<PlainText>{getCurrentLanguageName()}</PlainText>}
    value={getCurrentLocale()}
    items={getLanguageOptions()}
    choose={setLocale}
  />
);

/** The search of the list looks through the name. */
const Market = ({ code, name }: { code: string; name: string }) => (
  <View style={styles.market}>
    <CountryFlag country={code} />
    <PlainText size={16}>{name}</PlainText>
  </View>
);

const styles = StyleSheet.create({ market: { flexDirection: 'row', alignItems: 'center', gap: 12 } });
