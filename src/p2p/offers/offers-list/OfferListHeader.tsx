/*
 * Draws the heading row of the offer list: four columns, two of them with a tag beside the label.
 * It only describes the order of the prices and sorts nothing, so the tag is right only while the
 * offers arrive in that order.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { spanStyle } from '@/ui/base/grid';
import { Status } from '@/ui/kit/Status';
import { VText } from '@/ui/kit/VText';
import type { OfferType } from '../records';

/**
 * Takes a plain string, so that callers pass text already translated.
 */
const Label = ({ children }: { children: string }) => (
  <VText type="l5" color="text500">
    {children}
  </VText>
);

/**
 * offerType is the side of the listed offers, not the reader's: 'sell', also the default, gives
 * lowest_to_highest, and 'buy' gives highest_to_lowest.
 */
interface OfferListHeaderProps {
  /** Whoever buys reads the lowest price first; who sells, the highest. */
  offerType?: OfferType;
}

/** What the columns of the newest list hold. */
export const OfferListHeader = ({ offerType = 'sell' }: OfferListHeaderProps) => (
  <View style={styles.row}>
    <View style={spanStyle(3)}>
      <Label>{translate('buy_from')}</Label>
    </View>
    <View style={spanStyle(3)}>
      <Label>{translate('payment')}</Label>
    </View>
    <View style={[spanStyle(true), styles.withTag]}>
      <Label>{translate('price')}</Label>
      <Status
        size="small"
        type="pending"
        text={translate(offerType === 'sell' ? 'lowest_to_highest' : 'highest_to_lowest')}
      />
    </View>
    <View style={[spanStyle(3), styles.withTag, styles.last]}>
      <Label>{translate('trade')}</Label>
      <Status size="small" type="completed" text={translate('referal_ads_title_second')} />
    </View>
  </View>
);

/**
 * The outer padding belongs to the row, and the last column is pushed to the right edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  withTag: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  last: { justifyContent: 'flex-end' },
});
