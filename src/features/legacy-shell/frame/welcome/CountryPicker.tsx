/*
 * Lists the countries as radio buttons with their flags and marks the one whose code equals
 * countryCode. It keeps no choice of its own: a press reports the code, and the mark moves only
 * when the caller passes a new countryCode.
 */
import { ScrollView, Text, View } from 'react-native';
import { isIos } from '@/platform/target';
import { TouchableView } from '@/ui/base/TouchableView';
import { textOn } from '../../core/colors';
import { countryFlag } from '../../core/countryFlag';
import { useMainColor } from '../../core/hooks';
import type { SiteCountry } from '../../core/records';
import { SvgIcon } from '../../core/SvgIcon';
import { styles } from './styles';

interface Props {
  /**
   * Only two fields are asked for, so a caller can add a line that is not a full SiteCountry.
   */
  countries: Pick<SiteCountry, 'country_code' | 'name'>[];
  countryCode: string;
  /**
   * Carries no code, so the caller has to remember what was chosen last.
   */
  onCountryPick: () => void;
  /**
   * Runs at a press on a line on either platform, whatever its name says. On an iPhone it is what
   * moves the mark, before the button goes on.
   */
  onCountryPickAndroid: (code: string) => void;
}

/** One of the markets. On Android a press is the choice; on an iPhone a button goes on with what is chosen. */
export function CountryPicker({ countries, countryCode, onCountryPick, onCountryPickAndroid }: Props) {
  const mainColor = useMainColor();
  return (
    <View testID="country_picker_container" style={styles.content}>
      <ScrollView role="radiogroup" testID="country_picker" aria-label="country_picker" style={styles.picker}>
        {countries.map(({ country_code, name }) => (
          <TouchableView
            key={country_code}
            role="radio"
            aria-checked={country_code === countryCode}
            aria-label={`picker_item_${country_code}`}
            style={[styles.option, country_code === countryCode && styles.chosen]}
            onPress={() => onCountryPickAndroid(country_code)}
          >
            <Text style={styles.optionText}>{`${name} ${countryFlag(country_code)}`}</Text>
            {country_code === countryCode && <SvgIcon name="check" width={16} height={16} color="#8442A6" />}
          </TouchableView>
        ))}
      </ScrollView>
      {isIos && countryCode !== '' && (
        <TouchableView
          role="button"
          testID="start_button"
          aria-label="startButton"
          style={[styles.start, { backgroundColor: mainColor }]}
          onPress={onCountryPick}
        >
          <SvgIcon name="arrow-right" width={16} height={16} color={textOn(mainColor)} />
        </TouchableView>
      )}
    </View>
  );
}
