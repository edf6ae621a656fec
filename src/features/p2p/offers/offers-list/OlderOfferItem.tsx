/*
 * Chooses how an offer is drawn in the classic style and what its creator finds beneath it. Width
 * picks the layout, and scope, preview and readonly pick between tools, a status line and nothing.
 */
import { StyleSheet, View } from 'react-native';
import { colorValue } from '@/ui/base/palette';
import { useMdScreen } from '@/ui/kit/config/screens';
import { OfferToolbox } from '../offer-toolbox';
import { OwnOfferItem } from '../own-offer';
import { HorizontalOfferItem, VerticalOfferItem } from './classicRows';
import { OfferStatus } from './OfferStatus';
import { type OfferItemProps, rowItemOf } from './rowItem';

/** The classic row. Own offers have it in every generation, with what their owner can do. */
export function OlderOfferItem(props: OfferItemProps) {
  const { offer, offerScope, isOfferCreator, preview, readonly, isNarrow } = props;
  // The hook stands before the early return, so that it runs in the same order when isNarrow
  // changes.
  const Layout = useMdScreen() ? HorizontalOfferItem : VerticalOfferItem;
  if (isNarrow) return <OwnOfferItem offer={offer} />;
  // In a readonly list the creator reads the status instead of getting the tools; a preview shows
  // neither.
  const hasTools = offerScope === 'my' && !readonly;
  return (
    <View style={styles.row}>
      <Layout {...rowItemOf(props)} />
      {isOfferCreator &&
        !preview &&
        (hasTools ? <OfferToolbox offer={offer} /> : <OfferStatus disabled={offer.disabled} />)}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: 12, padding: 16, borderRadius: 4, backgroundColor: colorValue('white') },
});
