/*
 * Shows the user's offers below two groups of chips, one for the side and one for the state. Both
 * choices are kept here: the side decides which `OffersOfType` are mounted, and the state is
 * handed down to them as a filter. The loading is left to those children, while this component
 * reads the store to decide whether the chips, the notice about paused offers or the empty box
 * appear.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useStateGo } from '@/core/location';
import { useOutOfSight } from '@/features/verification/useOutOfSight';
import { translate } from '@/i18n';
import { isBuilt } from '@/navigation';
import { Alert } from '@/ui/classic/Alert';
import { Chips } from '@/ui/kit/Chips';
import { useLgScreen } from '@/ui/kit/config/screens';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { selectMyOffers } from '../../offers';
import { OwnOfferColumns } from '../../offers/own-offer';
import { newOffer } from './newOffer';
import { OffersOfType } from './OffersOfType';
import {
  areAllOffersDisabled,
  type OfferStatusFilter,
  type OfferTypeFilter,
  offerStatuses,
  offerTypes,
} from './offerFilters';

/** All of the user's offers, whatever their coin. */
export function MyOffersListContainer() {
  const stateGo = useStateGo();
  const isWide = useLgScreen();
  const [offerType, setOfferType] = useState<OfferTypeFilter>('all');
  const [status, setStatus] = useState<OfferStatusFilter>('all');
  const { buy, sell } = useSelector(selectMyOffers);
  // Stays undefined until both sides have their offers, and `isEmpty` with it. The empty box
  // therefore waits for two loaded, empty records, and the chips already stand there during
  // loading.
  const offers = buy.offers && sell.offers && { ...buy.offers, ...sell.offers };
  const isEmpty = offers && Object.keys(offers).length === 0;
  // On another page, one of them may still be seen.
  const isWhole = [buy, sell].every(({ meta }) => (meta?.total_pages ?? 1) <= 1);
  // Who may not trade gets no trades by switching one on.
  const wouldBeSeen = !useOutOfSight();
  // Sell comes above buy when both are shown. Choosing one side unmounts the other, but `isEmpty`
  // still looks at both, so a side without offers doesn't bring up the empty box.
  const sides = offerType === 'all' ? (['sell', 'buy'] as const) : [offerType];
  return (
    <View style={styles.page}>
      {!isEmpty && (
        <View style={styles.head}>
          <Chips<OfferTypeFilter>
            name={translate('offers_by_side')}
            items={offerTypes()}
            value={offerType}
            onChange={setOfferType}
          />
          <Chips<OfferStatusFilter>
            name={translate('offers_by_state')}
            items={offerStatuses()}
            value={status}
            onChange={setStatus}
          />
        </View>
      )}
      {!isEmpty && isWhole && wouldBeSeen && areAllOffersDisabled(offers) && (
        <Alert variant="warning">{translate('offers_all_paused')}</Alert>
      )}
      {!isEmpty && isWide && <OwnOfferColumns />}
      {sides.map(side => (
        <OffersOfType key={side} offerType={side} status={status} />
      ))}
      {isEmpty && (
        <EmptyBox
          title={translate('offer_not_found')}
          {...(isBuilt('root.offerCreate') && {
            btnTitle: translate('offer_post_an_ad'),
            // `newOffer` runs at the press, so it takes the coin that is current then and not the
            // one at render.
            onPress: () => stateGo(newOffer()),
          })}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 8 },
  head: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 32, rowGap: 4, marginBottom: 4 },
});
