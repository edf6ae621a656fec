/*
 * Lays own offers out as a table: one component draws the heads, the other a row for one offer.
 * They are separate flex rows that line up only because both take their cells in the same order
 * and with the same styles, so a column added, moved or resized in one has to change in the other
 * too. The empty last head keeps the place of the menu button.
 */
import { StyleSheet, View } from 'react-native';
import { displayCurrency, formatNumber } from '@/core/amounts';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { OfferPrice } from '../offer-price';
import { mostOf } from '../open-trade-form/tradeAmounts';
import { EditPrice } from './EditPrice';
import { OfferMenu } from './OfferMenu';
import { OfferSwitch } from './OfferSwitch';
import type { OwnOfferFacts } from './OwnOfferItem';

/** What stands in the rows below. */
export const OwnOfferColumns = () => (
  <View style={[styles.row, styles.heads]}>
    {(
      [
        ['offer_column_offer', styles.what],
        ['offer_column_price', styles.figures],
        ['offer_column_limits', styles.figures],
        ['offer_column_payment', styles.payment],
        ['offer_column_seen', styles.seen],
      ] as const
    ).map(([key, place]) => (
      <View key={key} style={place}>
        <VText type="l5" color="text600">
          {translate(key)}
        </VText>
      </View>
    ))}
    <View style={styles.menu} />
  </View>
);

/** An own offer where there is room for all of it in one row. */
export const OwnOfferRow = ({ offer, what, payment, standing, left }: OwnOfferFacts) => (
  <View style={[styles.row, styles.offer]}>
    <View style={styles.what}>{what}</View>
    <View style={styles.figures}>
      <View style={styles.price}>
        <EditPrice offerId={offer.id} isIcon />
        <VText align="right" style={styles.shrinks}>
          <OfferPrice offer={offer} beforeFee hasToggleUsdPrice={false} variant="base" hiddenSuffix />
          {` ${displayCurrency(offer.currency)}`}
        </VText>
      </View>
      {standing}
    </View>
    <View style={styles.figures}>
      <VText align="right">
        {`${formatNumber(offer.min_amount)} – ${formatNumber(mostOf(offer))} ${displayCurrency(offer.coin_currency)}`}
      </VText>
      {left}
    </View>
    <View style={styles.payment}>
      <VText>{payment}</VText>
    </View>
    <View style={styles.seen}>
      <OfferSwitch offer={offer} />
    </View>
    <View style={styles.menu}>
      <OfferMenu offer={offer} />
    </View>
  </View>
);

/**
 * The percentages add up to 13 + 21 + 21 + 16 = 71, and the menu takes a fixed 24. `payment` has
 * no width of its own and fills what remains after the gaps and the padding, so widening another
 * column narrows this one. The left padding of the heads is the row's 16 plus the 4 of the card's
 * coloured edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 24, paddingHorizontal: 16 },
  // As far from the edge as rows with the colour of their side.
  heads: { minHeight: 32, paddingLeft: 20 },
  offer: { minHeight: 64, paddingVertical: 8 },
  what: { width: '13%' },
  figures: { width: '21%', alignItems: 'flex-end' },
  payment: { flex: 1 },
  seen: { width: '16%' },
  menu: { width: 24, alignItems: 'center' },
  price: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  shrinks: { flexShrink: 1 },
});
