/*
 * Shows the languages and the countries as two groups of radio buttons in one panel. Both groups
 * use the same component, which knows nothing of the store: it reports the picked value, and the
 * panel dispatches the matching action. The current values come from outside, so no selection is
 * kept here.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { getCountryOptions, useServerEnv } from '@/core/env';
import { selectCountry, setLocale } from '@/core/location/actions';
import { getCurrentLocale, getLanguageOptions, translate } from '@/i18n';
import { focusList } from '@/platform/listKeys';
import { Surface } from '@/ui/base/Surface';
import { CountryFlag } from '@/ui/classic/CountryFlag';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';

/** In which language the website speaks and in whose market one trades. */
export function MarketChoice() {
  const dispatch = useDispatch();
  const lists = useRef<View>(null);
  // One ref around both groups gives `focusList` the whole panel; the empty dependency list keeps
  // later renders from moving the focus again.
  useEffect(() => focusList(lists.current), []);
  return (
    <View ref={lists} style={styles.lists}>
      <Choice
        title={translate('language')}
        options={getLanguageOptions()}
        current={getCurrentLocale()}
        onChoose={code => dispatch(setLocale(code))}
      />
      <Choice
        title={translate('menu_country')}
        options={getCountryOptions()}
        current={useServerEnv('current_country')}
        onChoose={code => dispatch(selectCountry(code))}
        hasFlags
      />
    </View>
  );
}

interface ChoiceProps {
  title: string;
  options: { value: string; label: string }[];
  /**
   * If undefined, no option is checked and a press on any of them is reported.
   */
  current?: string;
  onChoose: (value: string) => void;
  /**
   * Only for lists whose values are country codes, because the value itself picks the flag.
   */
  hasFlags?: boolean;
}

/**
 * The same comparison with `current` sets the checked state, the look and whether a press counts:
 * the option already chosen does nothing.
 */
const Choice = ({ title, options, current, onChoose, hasFlags }: ChoiceProps) => (
  <View role="radiogroup" accessibilityLabel={title} style={styles.list}>
    <VText type="l4" color="text500" style={styles.title}>
      {title}
    </VText>
    {options.map(({ value, label }) => (
      <Surface
        key={value}
        role="radio"
        aria-checked={value === current}
        onPress={() => value !== current && onChoose(value)}
        hoverColor={COLORS.violettwo50}
        style={styles.option}
      >
        {hasFlags && <CountryFlag country={value} />}
        <VText numberOfLines={1} bold={value === current} color={value === current ? 'primaryA' : 'text800'}>
          {label}
        </VText>
      </Surface>
    ))}
  </View>
);

/**
 * At the full 360 px an option gets 180 px, of which the paddings leave 156 for flag and label.
 */
const styles = StyleSheet.create({
  lists: { width: 360, maxWidth: '100%', gap: 8 },
  // Two options beside each other.
  list: { flexDirection: 'row', flexWrap: 'wrap' },
  title: { width: '100%', paddingHorizontal: 16, paddingTop: 8 },
  option: {
    width: '50%',
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingLeft: 16,
    paddingRight: 8,
  },
});
