/*
 * Puts the country's words about prices next to the working converter, or above it on narrow
 * screens. The converter keeps its own state and needs only the two currencies from here.
 */
import { StyleSheet, View } from 'react-native';
import { useStateGo } from '@/core/location';
import { useIsLoggedIn } from '@/core/session';
import { translate } from '@/i18n';
import { Container } from '@/ui/base/Container';
import { Button } from '@/ui/kit/Button';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import { Converter } from '../../converter/widget';

interface Props {
  coinCurrency: string;
  /** "ZAR" */
  localFiat: string;
  head: string;
  desc: string;
}

/** What coins cost in the country's money. */
export function ConverterSection({ coinCurrency, localFiat, head, desc }: Props) {
  const stateGo = useStateGo();
  // Wide screens share the row 7 to 5 between words and converter: of 1,224 points, less the gap
  // of 24, that is 700 and 500.
  const isWide = useLgScreen();
  // The register button needs both a stranger and a page in 'ZAR', written exactly so. Signed-in
  // visitors, and strangers on a page in NGN, see just the texts and the converter.
  const isStranger = !useIsLoggedIn();
  return (
    <Container>
      <View style={[styles.parts, isWide && styles.beside]}>
        <View style={[styles.words, isWide && { flex: 7 }]}>
          <VText heading={2} size={isWide ? 40 : 28} bold color="text900">
            {head}
          </VText>
          <VText size={16} color="text700">
            {desc}
          </VText>
          {isStranger && localFiat === 'ZAR' && (
            <Button
              title={translate('register_enjoy_0_fees')}
              size={isWide ? 'small' : 'extra-small'}
              onPress={() => stateGo({ type: 'root.login' })}
              style={styles.button}
            />
          )}
        </View>
        <View style={isWide && { flex: 5 }}>
          <Converter coinCurrency={coinCurrency} localFiat={localFiat} />
        </View>
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({
  parts: { gap: 24, paddingVertical: 40 },
  beside: { flexDirection: 'row', alignItems: 'center' },
  words: { gap: 12 },
  button: { alignSelf: 'flex-start' },
});
