/*
 * Offers languages and markets as two radio groups and dispatches what is chosen. `Choice` keeps
 * no state of its own: the mark moves only when the current locale or country that it is given has
 * changed.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useServerEnv } from '@/core/env';
import { getCurrentLocale, getLanguageOptions, translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { selectCountry, setLocale } from '../../actions';

/**
 * `value` is the code that is compared and dispatched, `label` what one reads.
 */
interface Option {
  value: string;
  label: string;
}

/** In which language the website speaks and in whose market one trades. */
export function MarketChoice() {
  const dispatch = useDispatch();
  const country = useServerEnv('current_country');
  // Pairs of code and name: `{ ke: 'Kenya' }` becomes `[['ke', 'Kenya']]`, and below `{ value:
  // 'ke', label: 'Kenya' }`.
  const markets = Object.entries(useServerEnv('country_names', {}));
  return (
    <View style={styles.lists}>
      <Choice
        title={translate('language')}
        options={getLanguageOptions()}
        current={getCurrentLocale()}
        onChoose={code => dispatch(setLocale(code))}
      />
      <Choice
        title={translate('market')}
        options={markets.map(([value, label]) => ({ value, label }))}
        current={country}
        onChoose={code => dispatch(selectCountry(code))}
      />
    </View>
  );
}

interface ChoiceProps {
  title: string;
  options: Option[];
  current?: string;
  onChoose: (value: string) => void;
}

/**
 * Pressing the marked option does nothing, so the same locale or country isn't dispatched again.
 * While `current` is undefined no option is marked, and a press on any of them counts.
 */
const Choice = ({ title, options, current, onChoose }: ChoiceProps) => (
  <View role="radiogroup" accessibilityLabel={title} style={styles.list}>
    <VText type="l4" color="text500">
      {title}
    </VText>
    {options.map(({ value, label }) => (
      <Pressable
        key={value}
        role="radio"
        aria-checked={value === current}
        onPress={() => value !== current && onChoose(value)}
        style={styles.option}
      >
        <VText bold={value === current} color={value === current ? 'primaryA' : 'text800'}>
          {label}
        </VText>
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  lists: { flexDirection: 'row', gap: 32, paddingVertical: 8 },
  list: { minWidth: 120 },
  option: { minHeight: 44, justifyContent: 'center' },
});
