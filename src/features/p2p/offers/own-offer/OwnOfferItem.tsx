/*
 * Shows one own offer as a card with a coloured edge, either as a single row or as stacked facts,
 * with warnings below. The parts that both layouts share are prepared once in `facts`, and each
 * layout places them and adds the price, the limits and the tools. The warnings stay outside the
 * layouts, so they look the same under both.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { displayCurrency, formatCoinAmount } from '@/core/amounts';
import { useBidAskAdsRate } from '@/core/market';
import { useOutOfSight } from '@/features/verification/useOutOfSight';
import { beforeValue, inSeries, translate } from '@/i18n';
import { Alert } from '@/ui/classic/Alert';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { namesIn, OfferPrice } from '../offer-price';
import { TradeLimit } from '../offer-row';
import { isBadPrice } from '../offer-toolbox';
import { hasTooLittleLeft, mostOf } from '../open-trade-form/tradeAmounts';
import type { OwnOffer } from '../records';
import { EditPrice } from './EditPrice';
import { OfferMenu } from './OfferMenu';
import { OfferSwitch } from './OfferSwitch';
import { OwnOfferRow } from './OwnOfferRow';

interface OwnOfferItemProps {
  offer: OwnOffer;
  /** Where it stands among the others. */
  standing?: ReactNode;
  /** In one row, below `OwnOfferColumns`. */
  isRow?: boolean;
}

/** One own offer as its owner works with it: its price and limits, whether others see it, and what can be changed. */
export function OwnOfferItem({ offer, standing, isRow }: OwnOfferItemProps) {
  const { offer_type, coin_currency, country_code, disabled, deleteError } = offer;
  // The market's rates serve only the check for a bad price further down; the price that is shown
  // comes from the offer.
  const { bid, ask } = useBidAskAdsRate(country_code, coin_currency);
  const isBuying = offer_type === 'buy';
  // A used-up offer loses its standing and, if its owner may trade, gets a warning that says so.
  const isUsedUp = hasTooLittleLeft(offer);
  // Who may not trade gets no trades by editing it.
  const wouldBeSeen = !useOutOfSight();
  // `standing` becomes false for an offer that is off or used up, and React renders nothing for
  // false. `payment` is the bank's name if there is one, otherwise the names of the payment method
  // joined into a series.
  const facts = {
    offer,
    standing: !disabled && !isUsedUp && standing,
    what: (
      <VText bold color={isBuying ? 'green500' : 'red500'}>
        {translate(isBuying ? 'offer_buy_coin' : 'offer_sell_coin', { coin: displayCurrency(coin_currency) })}
      </VText>
    ),
    payment: offer.bank_name ?? inSeries(namesIn(offer.payment_method)),
    left: (
      <VText type="l5" color="text600">
        {beforeValue(translate('offer_left'))}
        <VText color="text900" testID="offer-left">
          {formatCoinAmount(offer.total_amount, coin_currency, { stripInsignificantZeros: true, unitFormat: 'unit' })}
        </VText>
      </VText>
    ),
  };
  // An offer that is on has a green edge for buying and a red one for selling; one that is off has
  // a gray edge, though its title keeps the colour of its side.
  const side = isBuying ? COLORS.green500 : COLORS.red500;
  return (
    <View testID={`own-offer-${offer.id}`} style={[styles.card, { borderLeftColor: disabled ? COLORS.gray300 : side }]}>
      {isRow ? <OwnOfferRow {...facts} /> : <Facts {...facts} />}
      {isBadPrice(offer, bid, ask) && (
        <Alert variant="warning">{translate(isBuying ? 'bad_buy_price_warning' : 'bad_sell_price_warning')}</Alert>
      )}
      {isUsedUp && wouldBeSeen && <Alert variant="warning">{translate('offer_yours_used_up')}</Alert>}
      {deleteError && <Alert variant="danger">{deleteError}</Alert>}
    </View>
  );
}

/**
 * What both layouts are given. `OwnOfferRow` imports it as a type only, so the two modules don't
 * depend on each other in a circle at run time.
 */
export interface OwnOfferFacts {
  offer: OwnOffer;
  what: ReactNode;
  payment: string;
  standing: ReactNode;
  left: ReactNode;
}

/**
 * The stacked layout. `TradeLimit` gets a copy of the offer whose maximum is replaced by
 * `mostOf(offer)`, the same upper limit that the single row prints; the record itself stays
 * unchanged.
 */
const Facts = ({ offer, what, payment, standing, left }: OwnOfferFacts) => (
  <View style={styles.facts}>
    <View style={styles.row}>
      <VText style={styles.grows}>
        {what}
        {` · ${payment}`}
      </VText>
      <OfferMenu offer={offer} />
    </View>
    <View style={styles.row}>
      <View style={styles.grows}>
        <OfferPrice offer={offer} beforeFee hasToggleUsdPrice={false} variant="base" />
        {standing}
      </View>
      <EditPrice offerId={offer.id} />
    </View>
    {left}
    <TradeLimit offer={{ ...offer, max_amount: mostOf(offer) }} />
    <OfferSwitch offer={offer} />
  </View>
);

const styles = StyleSheet.create({
  card: { borderLeftWidth: 4, borderRadius: 4, backgroundColor: COLORS.white },
  facts: { gap: 6, padding: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  grows: { flexGrow: 1, flexShrink: 1 },
});
