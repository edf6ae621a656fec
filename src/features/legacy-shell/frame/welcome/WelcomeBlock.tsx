/*
 * Draws the welcome text and, below it, either the coins or the markets. WelcomeBlock passes its
 * props through to Picker, which holds the marked country until it is handed to
 * onSelectCountryCode. A coin goes to the caller at once.
 */
import { useEffect, useMemo, useState } from 'react';
import { Animated, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { isAndroid } from '@/platform/target';
import { APP_NAME } from '../../core/constants';
import { useTexts } from '../../core/hooks';
import type { MobileSites, SiteCountry } from '../../core/records';
import { CoinPicker } from './CoinPicker';
import { CountryPicker } from './CountryPicker';
import { styles } from './styles';

const UNSELECTED = 'unselected';
/**
 * Stands first in the list, and is marked until a country is known or picked.
 */
const placeholder = { country_code: UNSELECTED, name: 'Select Country' };

interface PickerProps {
  coinCurrency: string;
  mobileSites: MobileSites | null;
  countries: SiteCountry[] | null;
  mainColor: string;
  appCountryCode: string | null;
  onSelectCountryCode: (code: string) => void;
  onChooseCoinCurrency: (coin: string) => void;
}

/** The coins when there is none yet, else the markets. */
function Picker({ countries, appCountryCode, onSelectCountryCode, ...coin }: PickerProps) {
  const entries = useMemo(() => [placeholder, ...(countries ?? [])], [countries]);
  const [chosen, setChosen] = useState(appCountryCode || UNSELECTED);
  useEffect(() => {
    // The country code may arrive after the first render. It then replaces only the placeholder:
    // "unselected" becomes "xx", but a "yy" already picked stays.
    if (appCountryCode) setChosen(code => (code === UNSELECTED ? appCountryCode : code));
  }, [appCountryCode]);

  // Comes after the hooks, which have to run at each render. When mobileSites is null or empty
  // there is no coin to offer, so the markets are shown even without a chosen coin.
  if (!coin.coinCurrency && coin.mobileSites && Object.keys(coin.mobileSites).length > 0)
    return (
      <CoinPicker
        mobileSites={coin.mobileSites}
        mainColor={coin.mainColor}
        chooseCoinCurrency={coin.onChooseCoinCurrency}
      />
    );
  const pick = (code: string) => {
    setChosen(code);
    // Only Android goes on at the press; elsewhere the choice waits for the button. The
    // placeholder is marked but not reported, as it is no market.
    if (isAndroid && code && code !== UNSELECTED) onSelectCountryCode(code);
  };
  return (
    <CountryPicker
      countries={entries}
      countryCode={chosen}
      onCountryPick={() => onSelectCountryCode(chosen)}
      onCountryPickAndroid={pick}
    />
  );
}

/** Name and promise of the exchange, over the choice. */
export function WelcomeBlock({
  style,
  ...picker
}: PickerProps & { style: Animated.WithAnimatedValue<StyleProp<ViewStyle>> }) {
  const t = useTexts();
  return (
    <Animated.View role="dialog" aria-label={APP_NAME} tabIndex={-1} style={style}>
      <View style={styles.content}>
        <View style={styles.logo}>
          <Text style={styles.logoText}>{APP_NAME}</Text>
        </View>
        <Text style={styles.text}>{t('welcome_mobile_market')}</Text>
        <Picker {...picker} />
      </View>
    </Animated.View>
  );
}
