/*
 * Turns the values of the form into the offer that would be saved, asks useStanding for its price
 * and its place, and draws them on a card with the payment method and the limits in money. Without
 * a price above zero nothing is drawn. The best price and the place appear only when there are
 * others to compare with, and FarFromMarket gets the same converted offer below the card.
 */
import { StyleSheet, View } from 'react-native';
import { displayCurrency, formatFiatAmount } from '@/core/amounts';
import { comma, translate } from '@/i18n';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { tradingFeeOf } from '../../offers/offer-price';
import { getPaymentMethodName, limitsInMoney } from '../../offers/offer-row';
import type { OfferRecord } from '../../offers/records';
import type { OfferFormValues } from '../records';
import { offerToSave } from '../rules';
import { FarFromMarket } from './FarFromMarket';
import type { Standing } from './standingOf';
import { useStanding } from './useStanding';

/** What the other side will see of an offer that is being written, and where it will stand in the market. */
export function MarketPreview({ values }: { values: OfferFormValues }) {
  // The cast only satisfies the types of the helpers for offers: a field that offerToSave leaves
  // out is still absent here.
  const offer = offerToSave(values) as OfferRecord;
  const { price, standing } = useStanding(offer);
  const hasFee = tradingFeeOf(offer.coin_currency) > 0;
  const money = (amount: number) =>
    formatFiatAmount(amount, offer.currency, { coinCurrency: offer.coin_currency, unitFormat: 'unit' });
  // This return has to stay below useStanding, because React needs the same hooks in the same
  // order at each rendering, also while there is no price. The negation catches NaN too.
  if (!(price > 0)) return null;
  const sells = offer.offer_type === 'sell';
  // The limits follow from the price, so they move with it. A largest one of 0 hides their line.
  const [min, max] = limitsInMoney(offer, price);
  return (
    <View testID="market-preview">
      <VText color="text500" style={styles.title}>
        {translate(sells ? 'offer_seen_by_buyers' : 'offer_seen_by_sellers')}
      </VText>
      <Card style={styles.card}>
        <VText type="l5" color="text500">
          <VText type="h4" color={sells ? 'green500' : 'red500'} testID="price-for-others">
            {money(price)}
          </VText>
          {hasFee && `, ${translate('offer_fee_included')}`}
        </VText>
        <View style={styles.facts}>
          <View style={styles.offer}>
            <VText numberOfLines={2}>
              {getPaymentMethodName({ offer, fiatCurrency: offer.currency, separator: comma() }).paymentName}
            </VText>
            {max > 0 && (
              <VText type="l5" color="text500">
                {`${[min, max].map(one => formatFiatAmount(one, offer.currency, { stripInsignificantZeros: true })).join(' – ')} ${displayCurrency(offer.currency)}`}
              </VText>
            )}
          </View>
          {standing && <Place {...standing} best={money(standing.bestPrice)} />}
        </View>
      </Card>
      <FarFromMarket offer={offer} />
    </View>
  );
}

/**
 * Without a place the offer is below all the others that were loaded while still more exist, so no
 * number can be given. If 20 of 50 others are loaded and 3 of them are better, it is place 4 of
 * 51; if all 20 are better, the text for a far place is shown.
 */
const Place = ({ best, place, count }: Standing & { best: string }) => (
  <View style={styles.place}>
    <VText type="l5" color="text500" align="right">
      {translate('offer_best_now')}
    </VText>
    <VText bold align="right">
      {best}
    </VText>
    <VText type="l5" color="text500" align="right">
      {place ? translate('offer_place', { place, count }) : translate('offer_place_far')}
    </VText>
  </View>
);

/**
 * The place keeps its width, up to 45% of the row, and the payment method gives way: a long name
 * wraps instead of pushing the prices out.
 */
const styles = StyleSheet.create({
  title: { marginBottom: 8 },
  card: { gap: 4 },
  facts: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  offer: { flexShrink: 1, gap: 4 },
  place: { flexShrink: 0, maxWidth: '45%', justifyContent: 'flex-end', gap: 2 },
});
