/*
 * Shows the price of one coin with the fee, beside it how that compares with the market, and below
 * it the price without the fee where there is one. The prices come ready from the form's
 * calculator, and `toMarket` from the form too. Only the wording of the comparison is worked out
 * here, in `comparison`.
 */
import { StyleSheet, View } from 'react-native';
import { displayCurrency, divide, formatFiatAmount, formatFixedNumber, multiply, subtract } from '@/core/amounts';
import { translate } from '@/i18n';
import { Lozenge } from '@/ui/classic/Lozenge';
import { VText } from '@/ui/kit/VText';
import { tradingFeeOf } from '../../offer-price';
import type { OpenTradeForm } from '../../open-trade-form';

/** What one coin costs or brings, with the fee and without it, and how that compares. */
export function PriceSummary({
  form: { offer, offerCalculator, toMarket, shouldShowWarning },
}: {
  form: OpenTradeForm;
}) {
  const { currency, coin_currency: coinCurrency, offer_type } = offer;
  // A fraction, not a percentage: 0.01 is shown as 1. At zero both prices would be the same, so
  // the second line is left out.
  const fee = tradingFeeOf(coinCurrency);
  const shown = (price: number) =>
    formatFiatAmount(price, currency, { coinCurrency, showDash: true, unitFormat: 'unit' });
  // Without `toMarket` there is no lozenge. For a "buy" offer the ratio is turned over before it
  // is worded: 0.8 becomes 1 / 0.8 = 1.25, which is 25 percent above.
  return (
    <View style={styles.summary}>
      <View style={styles.row}>
        <View style={styles.price}>
          <VText type="l4" color="text500">
            {translate('offer_price_with_fee', { coin: displayCurrency(coinCurrency) })}
          </VText>
          <VText type="h4" testID="offer-price" style={styles.figures}>
            {shown(offerCalculator.pricePerCoin)}
          </VText>
        </View>
        {toMarket !== undefined && (
          <Lozenge size="md2" variant={shouldShowWarning ? 'warning' : 'secondary-light'} testID="price-to-market">
            {comparison(offer_type === 'buy' ? divide(1, toMarket) : toMarket)}
          </Lozenge>
        )}
      </View>
      {fee > 0 && (
        <VText type="l4" color="text600" style={styles.figures}>
          {translate('offer_price_without_fee', {
            price: shown(offerCalculator.pricePerCoinBeforeFee),
            percent: multiply(fee, 100),
          })}
        </VText>
      )}
    </View>
  );
}

/** The price as a share of the market's, in words. */
function comparison(share: number) {
  // A share of 1.034 gives 3.4. A negative number brings its own minus, so only the plus has to be
  // added below.
  const percent = formatFixedNumber(subtract(share, 1) * 100, undefined, 1);
  // Asks the rounded text, not the number: when no digit from 1 to 9 is left, the difference is
  // too small to show, and "+0" or "-0" never appears.
  if (!/[1-9]/.test(percent)) return translate('offer_price_as_market');
  return translate('offer_price_to_market', { percent: share > 1 ? `+${percent}` : percent });
}

const styles = StyleSheet.create({
  summary: { gap: 4 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  price: { flexShrink: 1 },
  figures: { fontVariant: ['tabular-nums'] },
});
