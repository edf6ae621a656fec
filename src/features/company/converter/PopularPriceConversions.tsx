/*
 * Shows two lists of ready conversions, from Bitcoin to the given currency and back, both worked
 * out from the one price that useBitcoinPrice returns. popularConversions makes the rows and
 * ConversionList draws them, side by side on wide screens.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import { ConversionList } from './ConversionList';
import { popularConversions } from './popular';
import { useBitcoinPrice } from './widget';

/** The amounts that most people want to know. */
export function PopularPriceConversions({ fiatCurrency }: { fiatCurrency: string }) {
  const isWide = useLgScreen();
  const price = useBitcoinPrice(fiatCurrency);
  // An unknown or zero price comes as undefined and hides the section. popularConversions divides
  // 1 by the price, so it needs one.
  if (!price) return null;
  return (
    <View style={styles.section}>
      <VText heading={2} type="h4">
        {translate('popular_price_conversions_head', { currency: fiatCurrency })}
      </VText>
      <VText color="text700">{translate('popular_price_conversions_desc', { currency: fiatCurrency })}</VText>
      <View style={[styles.lists, isWide && styles.beside]}>
        {popularConversions(fiatCurrency, price).map(list => (
          <ConversionList key={list.from} {...list} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12 },
  lists: { gap: 24 },
  beside: { flexDirection: 'row' },
});
