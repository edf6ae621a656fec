import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { getCurrentCoin } from '@/core/amounts';
import { useStateGo } from '@/core/location';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { isBuilt } from '@/navigation';
import { Alert } from '@/ui/classic/Alert';
import { Button } from '@/ui/kit/Button';
import { useLgScreen } from '@/ui/kit/config/screens';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { selectMyOffers } from '../../offers';
import { FilterRow } from './FilterRow';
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
  const isBlacklisted = useCurrentUser()?.is_in_blacklist;
  const [offerType, setOfferType] = useState<OfferTypeFilter>('all');
  const [status, setStatus] = useState<OfferStatusFilter>('all');
  const { buy, sell } = useSelector(selectMyOffers);
  const offers = buy.offers && sell.offers && { ...buy.offers, ...sell.offers };
  const isEmpty = offers && Object.keys(offers).length === 0;
  const publish = () =>
    stateGo({ type: 'root.offerCreate', payload: { mode: getCurrentCoin() || 'btc' }, query: { type: 'sell' } });
  const isWide = useLgScreen();
  const canPublish = isBuilt('root.offerCreate');
  const sides = offerType === 'all' ? (['sell', 'buy'] as const) : [offerType];
  return (
    <View style={styles.page}>
      {!isEmpty && (
        <View style={styles.head}>
          <FilterRow<OfferTypeFilter> options={offerTypes()} chosen={offerType} onChoose={setOfferType} />
          <FilterRow<OfferStatusFilter> options={offerStatuses()} chosen={status} onChoose={setStatus} />
        </View>
      )}
      {!isEmpty && areAllOffersDisabled(offers) && <Alert variant="warning">{translate('offers_all_paused')}</Alert>}
      {sides.map(side => (
        <OffersOfType key={side} offerType={side} status={status} />
      ))}
      {isEmpty ? (
        <EmptyBox
          title={translate('offer_not_found')}
          {...(canPublish && { btnTitle: translate('offer_post_an_ad'), onPress: publish })}
        />
      ) : (
        canPublish && (
          <View style={isWide && styles.atEnd}>
            <Button title={translate('escrow_create_offer')} disabled={isBlacklisted} onPress={publish} />
          </View>
        )
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 12 },
  head: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 32, rowGap: 8 },
  atEnd: { alignSelf: 'flex-end' },
});
