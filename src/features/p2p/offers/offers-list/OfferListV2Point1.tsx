/*
 * Arranges title, column titles and rows, and chooses between table and cards. The choice also
 * sets the row sizes: 82 pixels without a gap in a table, 150 with 8 between for cards.
 */
import { StyleSheet, View } from 'react-native';
import { isWeb } from '@/platform/target';
import { useLgScreen } from '@/ui/kit/config/screens';
import { OfferListBody } from './OfferListBody';
import { OfferListHeader } from './OfferListHeader';
import { OffersListTitle } from './OffersListTitle';
import type { OffersListViewProps } from './viewProps';

/** The newest look of a list: a table in wide windows, cards in narrow ones. */
export function OfferListV2Point1(props: OffersListViewProps) {
  // The hook stands first, so it is called on every platform.
  const isTable = useLgScreen() && isWeb;
  return (
    <View style={styles.list}>
      {!props.hideOfferHeader && <OffersListTitle {...props} />}
      {isTable && props.offersIds.length > 0 && <OfferListHeader offerType={props.offerType} />}
      <OfferListBody {...props} {...(isTable ? { rowHeight: 82, rowGap: 0 } : { rowHeight: 150, rowGap: 8 })} />
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: 12 } });
