/*
 * Shows the current price of the chosen coin in the chosen money, with a note on which price that
 * is. All three values come from the store, so the line changes with the coin, the money or the
 * rate.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { displayCurrency } from '@/core/amounts';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { priceText } from '../priceText';
import { selectFiatRate, selectSelectedCoin, selectSelectedFiat } from '../slice';

/** What the coin costs now: the price to think from. */
export function PriceAlertRateLine() {
  const coin = useSelector(selectSelectedCoin);
  const fiat = useSelector(selectSelectedFiat);
  const rate = useSelector(selectFiatRate);
  // A rate that is not above zero counts as unknown and is shown as dashes, not as a price of 0.
  return (
    <View style={styles.line}>
      <VText color="text600">{translate('price_alert_now', { coin: displayCurrency(coin) })}</VText>
      <VText bold style={styles.price}>
        {Number(rate) > 0 ? priceText(rate, fiat, { coinCurrency: coin, unitFormat: 'unit' }) : '--'}
      </VText>
      <VText type="l4" color="text500">
        {translate('price_alert_which_price')}
      </VText>
    </View>
  );
}

/**
 * Digits of equal width keep the price from jittering when it changes.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8 },
  price: { fontVariant: ['tabular-nums'] },
});
