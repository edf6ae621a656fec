/*
 * Draws the body of an offer list: placeholders before the first fetch, then the rows or a text
 * that fits the empty list, and under a public list the other ways to trade. The outer component
 * trims the props and passes them through a loading wrapper, which renders the content even while
 * loading. Height and gap of the rows come from the caller, so several looks share this body.
 */
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { isBuilt, type LoadedList, useLocationType, withLoading } from '@/navigation';
import { useLgScreen } from '@/ui/kit/config/screens';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { later } from '@/ui/shared/later';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { GIFT_CARDS } from '../filters/marketTypes';
import { OfferListItem } from './OfferListItem';
import { Rows } from './Rows';
import type { OffersListViewProps } from './viewProps';

/**
 * Loaded on demand, with nothing in its place until then.
 */
const OtherWays = later(async () => (await import('./OtherWays')).OtherWays, null);

interface OfferListBodyProps extends OffersListViewProps {
  /** Of one row, about, in pixels: the place that is held while offers are on their way. */
  rowHeight: number;
  /** Between two rows. */
  rowGap: number;
}

function Offers(props: OfferListBodyProps) {
  const { offersIds, offerType, offerScope, readonly, showInBestOffer, paymentMethods } = props;
  const { lastOffersFetched, error, isNarrow, rowHeight, rowGap } = props;
  const isLgScreen = useLgScreen();
  // Gift card rows need all three: a screen below the large size, the public list, and gift cards
  // among the chosen payment methods.
  const isForGC = !isLgScreen && offerScope === 'public' && paymentMethods.includes(GIFT_CARDS);
  const isLandingPage = useLocationType() === 'root.landing';
  // The id comes in as an argument, so this function changes only when one of the listed values
  // does. A new prop for the row has to join that list too, or rows would go on with its old
  // value.
  const renderRow = useCallback(
    ({ item }: { item: string }) => (
      <View role="listitem" testID={`offer-item-${item}`} style={{ paddingBottom: rowGap }}>
        <OfferListItem
          offerId={item}
          offerType={offerType}
          offerScope={offerScope}
          readonly={readonly}
          showInBestOffer={showInBestOffer}
          isForGC={isForGC}
          isLandingPage={isLandingPage}
          isNarrow={isNarrow}
        />
      </View>
    ),
    [offerType, offerScope, readonly, showInBestOffer, isForGC, isLandingPage, rowGap, isNarrow],
  );
  // After a failed first fetch nothing is drawn, as placeholders would promise offers that aren't
  // coming. Once a fetch has succeeded, a later error leaves the rows in place.
  if (!lastOffersFetched) return error ? null : <Skeleton rows={6} rowHeight={rowHeight} />;
  return (
    <View style={styles.body}>
      {offersIds.length > 0 ? (
        <View role="list">
          <Rows ids={offersIds} rowHeight={rowHeight + rowGap} renderRow={renderRow} />
        </View>
      ) : (
        <NoOffers {...props} />
      )}
      {offerScope === 'public' && !readonly && <OtherWays {...props} />}
    </View>
  );
}

/**
 * The text depends on whose list is empty. For a public one, only an explicit false in offline
 * gives the wording about nobody being online; undefined gives the general one.
 */
function NoOffers({ offerScope, offline }: OffersListViewProps) {
  const stateGo = useStateGo();
  // Others may well sell or buy, and just not be there now.
  if (offerScope === 'public')
    return <EmptyBox title={translate(offline === false ? 'offers_none_online' : 'offers_none')} />;
  if (offerScope !== 'my') return <EmptyBox title={translate('offers_none_of_trader')} />;
  // Where the creation page isn't built this is false, and spreading false adds no props, so the
  // box comes without a button.
  const publish = isBuilt('root.offerCreate') && {
    btnTitle: translate('offer_post_an_ad'),
    onPress: () => stateGo({ type: 'root.offerCreate' }),
  };
  return <EmptyBox title={translate('offer_not_found')} {...publish} />;
}

/**
 * Only the type is narrowed back here; the props pass through unchanged.
 */
const Loaded = withLoading({ displayWhileLoading: true })((props: OfferListBodyProps & LoadedList) => (
  <Offers {...(props as OfferListBodyProps)} />
));

/** The offers of a list, and what stands in their place while there are none. */
export const OfferListBody = ({ hidePagination, meta, loading, ...props }: OfferListBodyProps) => (
  <Loaded
    {...props}
    filters={{ ...props.filters }}
    meta={hidePagination ? undefined : meta}
    // Until the first offers are there, their place says that they are coming.
    loading={loading && props.lastOffersFetched !== undefined}
  />
);
OfferListBody.displayName = 'OfferList.List.View';

const styles = StyleSheet.create({ body: { gap: 8 } });
