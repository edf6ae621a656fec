/*
 * Lets the user pick countries and hands them over when the button is pressed. Until then the
 * choice lives only in this component.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { MultiSelect } from '@/ui/classic/MultiSelect';
import { Button } from '@/ui/kit/Button';

interface Props {
  /** Codes of the countries that count now. */
  values: string[];
  /**
   * May get an empty list, which means no restriction.
   */
  onSubmit(countryCodes: string[]): void;
}

export function MissionOffersFilters({ values, onSubmit }: Props) {
  // values only sets the start: a later change of the prop isn't taken over unless the component
  // is mounted anew, as the parent does through its key.
  const [chosen, choose] = useState(values);
  const codes = useServerEnv('countries', []);
  const names = useServerEnv('country_names', {});
  return (
    <View testID="mission-offers-filters" style={styles.row}>
      <View style={styles.countries}>
        <MultiSelect
          name="country_codes"
          placeholder={translate('by_countries')}
          items={codes.map(code => ({ value: code, label: names[code] }))}
          value={chosen}
          onSelect={choose}
        />
      </View>
      <Button type="light" size="small" title={translate('mission_offers_show')} onPress={() => onSubmit(chosen)} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  countries: { flex: 1, maxWidth: 480 },
});
