/*
 * Shows what the trade being prepared comes to, reading the trade, its offer and the link back to
 * the amounts from the store. The component works out which side the user is on, then sets what
 * they give before what they receive. In the detailed form it adds the price and the ways to pay;
 * a price stored with the trade replaces the offer's own there, so that it fits the amounts shown.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { displayCurrency, fiatTokenToCurrency, formatCoinAmount, formatFiatAmount } from '@/core/amounts';
import { inSeries, translate } from '@/i18n';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { Fact, Facts } from '@/ui/shared/Facts';
import { paymentNameOf } from '@/ui/shared/PaymentName';
import { RootLink } from '@/ui/shared/RootLink';
import { namesIn, OfferPrice } from '../../offers/offer-price';
import { selectPreparedTrade, selectPreparedTradeOffer, selectPreparedTradeOrigin } from '../../offers/prepared-trade';
import type { OfferRecord } from '../../offers/records';

/** What is about to be traded, with whom; where there is room for it, also at which price. */
export function TradeSummary({ isDetailed = false }: { isDetailed?: boolean }) {
  const trade = useSelector(selectPreparedTrade);
  const offer = useSelector(selectPreparedTradeOffer);
  const origin = useSelector(selectPreparedTradeOrigin);
  // Amounts come from the trade, while currencies and the partner's name come from the offer, so
  // nothing is drawn until both are there. The return stands after the three selectors because
  // hooks must run in the same order on each render.
  if (!trade || !offer) return null;
  const { offer_type, coin_currency: coin, currency, username } = offer;
  // The offer's type is told from its owner's side: with "sell" the owner sells, so the user buys,
  // gives money and receives coin. With another type the two texts below change places.
  const buys = offer_type === 'sell';
  const money = formatFiatAmount(trade.fiat_amount, currency, { unitFormat: 'unit' });
  // The amount is formatted by the offer's own coin code; only the unit behind it goes through the
  // token's currency, so that a token for money is shown under the name of that money.
  const coins = `${formatCoinAmount(trade.coin_amount, coin)} ${displayCurrency(fiatTokenToCurrency(coin))}`;
  return (
    <Card style={styles.card} testID="trade-summary">
      <View style={styles.amounts}>
        <Amount label={translate(buys ? 'trade_fiat_amount_as_buyer' : 'quantity_sent')} text={buys ? money : coins} />
        <Amount label={translate('quantity_received')} text={buys ? coins : money} />
      </View>
      <View style={styles.partner}>
        <VText type="l4" color="text500" style={styles.words}>
          {translate(buys ? 'trade_buying_from' : 'trade_selling_to', { username })}
        </VText>
        {origin && <RootLink to={origin}>{translate('trade_change_amount')}</RootLink>}
      </View>
      {isDetailed && (
        <Facts>
          <Fact label={translate('price')}>
            <OfferPrice
              offer={trade.price ? priced(offer, trade.price) : offer}
              variant="none"
              hasToggleUsdPrice={false}
            />
          </Fact>
          <Fact label={translate('offer_payment_method')}>{waysToPay(offer)}</Fact>
        </Facts>
      )}
    </Card>
  );
}

/** The price of the amounts above it: the market may have moved on. */
const priced = (offer: OfferRecord, price: number) => ({
  ...offer,
  coin_price_type: 'fixed' as const,
  fixed_coin_price: price,
});

/** An offer can take several services, or kinds of gift cards. */
const waysToPay = ({ payment_method, gift_card_type, currency }: OfferRecord) =>
  inSeries(
    namesIn(payment_method).map((paymentMethod, _, { length }) =>
      paymentNameOf({
        paymentMethod,
        currency: length === 1 ? currency : undefined,
        giftCardType: inSeries(namesIn(gift_card_type)),
      }),
    ),
  );

const Amount = ({ label, text }: { label: string; text: string }) => (
  <View style={styles.amount}>
    <VText type="l4" color="text500">
      {label}
    </VText>
    <VText type="h5" style={styles.figures}>
      {text}
    </VText>
  </View>
);

/**
 * Each amount starts from a width of 140 and grows; where two do not fit beside each other, the
 * second wraps below.
 */
const styles = StyleSheet.create({
  card: { gap: 12 },
  amounts: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  partner: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  words: { flexShrink: 1 },
  amount: { flexGrow: 1, flexShrink: 1, flexBasis: 140 },
  figures: { fontVariant: ['tabular-nums'] },
});
