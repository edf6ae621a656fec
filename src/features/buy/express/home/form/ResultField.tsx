/*
 * Shows what the user receives for the typed amount, and the price below it. Both follow from the
 * quote in the express trade; the amount is what useArrival leaves of that quote, as in the
 * confirmation dialog, so the two agree for the same quote.
 */
import { StyleSheet, View } from 'react-native';
import { formatUniAmount } from '@/core/amounts';
import { translate } from '@/i18n';
import { FieldBox } from '@/ui/base/field/FieldBox';
import { VText } from '@/ui/kit/VText';
import { priceOf } from '../../amounts';
import { useArrival } from '../useArrival';
import { useExpressTrade } from '../VantorixExpressContext';
import { CurrencyOfField } from './CurrencyOfField';

/** What comes of it, as the market stands, and the price that this is. */
export function ResultField() {
  const { offerType, destinationCoin, quote } = useExpressTrade();
  const { left } = useArrival(quote);
  // Without a quote the amount reads '--' and the price is a single space. The space keeps the
  // line in place, so what stands below doesn't jump when a price comes.
  return (
    <View>
      <VText type="l4" bold style={styles.label}>
        {translate('express_get')}
      </VText>
      <FieldBox height={56} right={<CurrencyOfField currency={destinationCoin} />}>
        <VText testID="express-result" type="l2" bold numberOfLines={1} style={styles.amount}>
          {quote ? formatUniAmount(left, destinationCoin, { stripInsignificantZeros: true }) : '--'}
        </VText>
      </FieldBox>
      <VText type="l5" color="text500" style={styles.price}>
        {quote ? translate('express_price', { price: priceOf(offerType, quote) }) : ' '}
      </VText>
    </View>
  );
}

const styles = StyleSheet.create({
  label: { marginBottom: 6 },
  amount: { flex: 1, alignSelf: 'center', fontVariant: ['tabular-nums'] },
  price: { marginTop: 6 },
});
