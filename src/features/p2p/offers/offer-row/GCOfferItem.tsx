/*
 * Draws one gift card offer as a pressable card: the cards it takes on top, then price, largest
 * trade and trader on the left and a trade button on the right. The card and its button share one
 * `open` handler that leads to the offer's details, and one blacklist flag closes both. The price
 * and limit lines take plain values instead of an offer, so they can also be used apart from the
 * card.
 */
import { StyleSheet, View } from 'react-native';
import { displayCurrency, formatFiatAmount } from '@/core/amounts';
import { useStateGo } from '@/core/location';
import type { Amount } from '@/core/market/records';
import { useCurrentUser } from '@/core/session';
import { inSeries, translate, withColon } from '@/i18n';
import { colorValue } from '@/ui/base/palette';
import { Surface } from '@/ui/base/Surface';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { VText } from '@/ui/kit/VText';
import { namesIn, usePricePerCoin } from '../offer-price';
import { mostOf } from '../open-trade-form/tradeAmounts';
import type { OfferRecord, OfferType } from '../records';
import { ActionOfferItem } from './ActionOfferItem';
import { maximumText } from './maximumText';
import { Reviews } from './Reviews';
import { takeLabel } from './takeLabel';
import { UsernameBadgeV2Point1 } from './UsernameBadgeV2Point1';

interface TradeLimitProps {
  maxAmount: Amount;
  coinCurrency: string;
}

/**
 * The amount goes through `maximumText` together with its coin, while the coin's code is drawn as
 * a separate, lighter text behind it.
 */
const TradeLimit = withComponentMemo(
  ({ maxAmount, coinCurrency }: TradeLimitProps) => (
    <View style={styles.line}>
      <VText>{withColon(translate('maximum'))}</VText>
      <VText bold>{maximumText(maxAmount, coinCurrency)}</VText>
      <VText>{coinCurrency.toUpperCase()}</VText>
    </View>
  ),
  'GCOfferItem.TradeLimit',
);

interface OfferPriceProps {
  price?: Amount;
  currency: string;
  /** The owner's side. */
  variant?: OfferType;
}

/**
 * The colour follows the owner's side, the reverse of the button's: an offer of type 'buy' has a
 * red price, and any other value, a missing one included, a green one.
 */
const OfferPrice = withComponentMemo(
  ({ price, currency, variant }: OfferPriceProps) => (
    <View style={styles.line}>
      <VText type="l1" bold color={variant === 'buy' ? 'red500' : 'green500'}>
        {formatFiatAmount(price, currency)}
      </VText>
      <VText type="l1">{displayCurrency(currency)}</VText>
    </View>
  ),
  'GCOfferItem.OfferPrice',
);

/** An offer that is paid with gift cards, on a phone: which ones matters first. */
const Item = withComponentMemo(({ offer }: { offer: OfferRecord }) => {
  const { id, canonical_name: canonical, offer_type } = offer;
  const stateGo = useStateGo();
  // Undefined while no user is loaded, which leaves both the card and the button open.
  const blacklisted = useCurrentUser()?.is_in_blacklist;
  // The reader takes the opposite side of the owner: an offer of type 'sell' gives a button that
  // says 'buy'.
  const side = offer_type === 'sell' ? 'buy' : 'sell';
  const open = () => stateGo({ type: 'root.offerDetails', payload: { id, canonical } });
  return (
    <Surface isShortcut style={styles.item} onPress={blacklisted ? undefined : open}>
      <VText type="l2" bold>
        {inSeries(namesIn(offer.gift_card_type))}
      </VText>
      <View style={styles.ends}>
        <View style={styles.facts}>
          <OfferPrice price={usePricePerCoin(offer)} currency={offer.currency} variant={offer_type} />
          <TradeLimit maxAmount={mostOf(offer)} coinCurrency={offer.coin_currency} />
          <View style={styles.trader}>
            <UsernameBadgeV2Point1 offer={offer} needShowKycIcon />
            <Reviews offer={offer} />
          </View>
        </View>
        <ActionOfferItem
          accessibilityLabel={takeLabel(side, offer)}
          title={translate(side)}
          offerType={side}
          onStartTrade={open}
          disabled={blacklisted}
        />
      </View>
    </Surface>
  );
}, 'MobileGCOfferItem');

/**
 * `Object.assign` adds the two parts to `Item` itself and returns that same component, so
 * `GCOfferItem.TradeLimit` works without an import of its own.
 */
export const GCOfferItem = Object.assign(Item, { TradeLimit, OfferPrice });

const styles = StyleSheet.create({
  item: { gap: 4, paddingHorizontal: 12, paddingVertical: 16, borderRadius: 4, backgroundColor: colorValue('white') },
  ends: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', gap: 12 },
  facts: { flexShrink: 1, gap: 4 },
  trader: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12 },
  line: { flexDirection: 'row', alignItems: 'baseline', gap: 4 },
});
