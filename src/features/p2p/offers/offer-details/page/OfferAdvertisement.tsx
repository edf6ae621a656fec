/*
 * Lists the offer's tags and then its facts: ways to pay, time to pay, usual length of the trade
 * and the amount left. The labels depend on the type of the offer and on who reads it, while a
 * fact without a value gets no line.
 */
import { StyleSheet, View } from 'react-native';
import { displayCurrency, formatCoinAmount } from '@/core/amounts';
import { inSeries, pmTranslate, translate } from '@/i18n';
import { Fact, Facts } from '@/ui/shared/Facts';
import { OfferTag } from '../../offer-row';
import { tradeTime } from '../../offer-row/usualTime';
import type { OfferRecord } from '../../records';

interface OfferAdvertisementProps {
  offer: OfferRecord;
  /** Its owner reads it. */
  isMyOffer: boolean;
  /** The names of all ways to pay. */
  paymentMethod: string[];
}

/** What the owner says of the offer, and how the trade would go. */
export function OfferAdvertisement({ offer, isMyOffer, paymentMethod }: OfferAdvertisementProps) {
  // An offer may come without tags, and the empty list stands in for them. A payment_time of 0
  // still gets its line below, because it is compared with undefined; an offer paid from a
  // fiat_wallet gets none.
  const { offer_type, currency, coin_currency: coin, payment_time, tags = [] } = offer;
  const time = tradeTime(offer);
  // Worded for the one who takes the offer: if the owner sells, the reader pays. It isn't used
  // when the owner reads.
  const readersWay = offer_type === 'sell' ? 'offer_you_pay_by' : 'offer_you_are_paid_by';
  const ways = paymentMethod.map(method => pmTranslate({ method, currency, withoutCurrency: true }));
  return (
    <View style={styles.ad}>
      {tags.length > 0 && (
        <View style={styles.tags}>
          {tags.map(name => (
            <OfferTag key={name} tag={{ name }} />
          ))}
        </View>
      )}
      <Facts>
        <Fact label={translate(isMyOffer ? 'offer_payment_method' : readersWay)}>{inSeries(ways)}</Fact>
        {payment_time !== undefined && offer.payment_method !== 'fiat_wallet' && (
          <Fact label={translate('offer_payment_time')}>
            {translate('offer_minutes_to_pay', { minutes: payment_time })}
          </Fact>
        )}
        {time && <Fact label={translate('offer_whole_trade_takes')}>{time}</Fact>}
        <Fact label={translate(offer_type === 'sell' ? 'offer_available' : 'offer_still_wanted')}>
          {`${formatCoinAmount(offer.total_amount, coin, { stripInsignificantZeros: true })} ${displayCurrency(coin)}`}
        </Fact>
      </Facts>
    </View>
  );
}

const styles = StyleSheet.create({
  ad: { gap: 8 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 4 },
});
