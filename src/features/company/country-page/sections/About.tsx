/*
 * Shows a picture and two paragraphs under a translated heading: side by side on wide screens, the
 * picture on top on narrow ones.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { VImage } from '@/ui/classic/VImage';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import { CountrySection } from './CountrySection';

/** Who runs the exchange, in two paragraphs. */
export function About({ vantorixDetail, vantorixGrowth }: { vantorixDetail: string; vantorixGrowth: string }) {
  // On narrow screens the conditional styles come out as false, which React Native ignores, so the
  // views fall back to a plain column.
  const isWide = useLgScreen();
  return (
    <CountrySection head={translate('cano_title_root_about')} testID="country-about">
      <View style={isWide && styles.wide}>
        <View style={isWide && styles.half}>
          <VImage src="/about/vantorix-about.png" />
        </View>
        <View style={[styles.words, isWide && styles.half]}>
          <VText color="text700">{vantorixDetail}</VText>
          <VText color="text700">{vantorixGrowth}</VText>
        </View>
      </View>
    </CountrySection>
  );
}

const styles = StyleSheet.create({
  wide: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', width: '75%', gap: 32 },
  half: { flex: 1 },
  words: { gap: 12, paddingVertical: 16 },
});
