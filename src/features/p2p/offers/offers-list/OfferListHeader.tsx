/*
 * Draws the column titles above the table form of an offer list. The price title also names the
 * sort order: for sell offers, the default, it reads lowest to highest, and for the other type
 * highest to lowest.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { spanStyle } from '@/ui/base/grid';
import { VText } from '@/ui/kit/VText';
import type { OfferType } from '../records';

/**
 * Takes a plain string, so each title is put together before it gets here, as the price one is
 * from two translations.
 */
const Label = ({ children }: { children: string }) => (
  <VText type="l5" color="text500">
    {children}
  </VText>
);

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
    <View style={spanStyle(true)}>
      <Label>{`${translate('price')} · ${translate(offerType === 'sell' ? 'lowest_to_highest' : 'highest_to_lowest')}`}</Label>
    </View>
    <View style={[spanStyle(3), styles.last]}>
      <Label>{translate('referal_ads_title_second')}</Label>
    </View>
  </View>
);

/**
 * The last title is pushed to the right edge of its column.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  last: { alignItems: 'flex-end' },
});
