/*
 * Puts two rows in one section, one for the country and one for the language. Both are a
 * MenuChoice, which gets the current value, the list to pick from and an action creator, and does
 * the dialog and the dispatch itself.
 */
import { selectCountry, setLocale } from '@/core/location/actions';
import { getCurrentLanguageName, getCurrentLocale, getLanguageOptions, translate } from '@/i18n';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { CountryLabel } from '@/ui/classic/CountryLabel';
import { PlainText } from '@/ui/classic/PlainText';
import { marketOptions } from '../../marketOptions';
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
        title={translate('menu_country')}
        current={<CountryLabel country={country} />}
        value={country}
        items={marketOptions()}
        choose={selectCountry}
      />
      <SelectLocale />
    </MenuSection>
  );
}, 'MenuLocaleSection');

/**
 * The language is read by plain calls and not by a hook, so nothing in this component listens for
 * a change: the new name shows when the section above renders it again.
 */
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
