/*
 * Shows the answer to a search for an amount. A failure comes first, with a button that sends the
 * same criteria again; an empty answer comes next, with a hint at the nearest amount somebody
 * would take; otherwise the offers are listed in the order of offersIds. The hint is worked out
 * from the public market list already in the store, so it costs no request here.
 */
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { formatUniAmount } from '@/core/amounts';
import type { Amount } from '@/core/market/records';
import type { RootState } from '@/core/store';
import { translate } from '@/i18n';
import { isWeb } from '@/platform/target';
import { useLgScreen } from '@/ui/kit/config/screens';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { BestOffersListItem } from '../offer-row/BestOffersListItem';
import { useGeneration } from '../offer-row/generation';
import { OfferListHeader, selectOffersList } from '../offers-list';
import { Rows } from '../offers-list/Rows';
import type { OfferRecord, OfferType } from '../records';
import { findTargetOffers } from './actions';
import { nearestAmount } from './nearestAmount';
import type { BestOffersCriteria } from './records';
import type { QuickTradeState } from './slice';

interface BestOffersProps {
  /**
   * The criteria that the offers belong to must be there, since the rows, the header and the retry
   * all read them.
   */
  search: QuickTradeState & { answered: BestOffersCriteria };
  mode: OfferType;
  /**
   * QuickTrade leaves this out when the offers are for reading only.
   */
  onTake?(offer: OfferRecord): void;
}

/** Who takes the amount, the best offer first. */
export function BestOffers({ search, mode, onTake }: BestOffersProps) {
  const { answered, offers, offersIds, loading, error } = search;
  const dispatch = useDispatch();
  const isWide = useLgScreen();
  // Columns need the newest generation, the web and a wide screen together; otherwise each offer
  // is a card. The gap, the header and the row height all follow this one flag and have to change
  // together.
  const isTable = useGeneration() === 'v2.1' && isWeb && isWide;
  const gap = isTable ? 0 : 8;
  // Memoised so that the list gets the same function until something that a row shows changes.
  // Whatever else a row comes to use belongs in the dependencies, or old rows stay on the screen.
  const renderRow = useCallback(
    ({ item: id }: { item: string }) => {
      // An id without a record gives an empty row instead of a failure.
      const offer = offers[id];
      return (
        <View style={{ paddingBottom: gap }}>
          {offer && (
            <BestOffersListItem
              offerId={id}
              offer={offer}
              tradeType={mode}
              onItemClick={onTake}
              {...soughtIn(answered)}
            />
          )}
        </View>
      );
    },
    [offers, mode, onTake, answered, gap],
  );
  if (error !== undefined) return <LoadFailed message={error} onReload={() => dispatch(findTargetOffers(answered))} />;
  if (offersIds.length === 0) return <NobodyTakes answered={answered} />;
  return (
    <View aria-busy={loading} style={[styles.list, loading && styles.old]}>
      {isTable && <OfferListHeader offerType={answered.offerType} />}
      <Rows ids={offersIds} rowHeight={isTable ? 82 : 158} renderRow={renderRow} />
    </View>
  );
}

/** Says what somebody would take. */
function NobodyTakes({ answered }: { answered: BestOffersCriteria }) {
  // Without a currency the amount was given in the coin, so the coin stands in. That works because
  // coin is bound earlier in the same pattern.
  const { offerType, coinCurrency: coin, countryCode, currency = coin } = answered;
  // The list may not have been loaded, and then there is nothing to compare with and front is
  // empty.
  const { front = [] } = useSelector((state: RootState) =>
    selectOffersList(state, { offerScope: 'public', offerType, coin, countryCode }),
  );
  // A larger amount is suggested before a smaller one. If nearestAmount finds neither, the title
  // just says that there are no offers for this amount.
  const { orMore, orLess } = nearestAmount(answered, front) ?? {};
  const text = (value: Amount) =>
    formatUniAmount(value, currency, { unitFormat: 'unit', stripInsignificantZeros: true });
  const amount = text(answered.amount);
  const title = orMore
    ? translate('quick_try_more', { amount, near: text(orMore) })
    : orLess
      ? translate('quick_try_less', { amount, near: text(orLess) })
      : translate('quick_no_offers', { amount });
  return <EmptyBox title={title} />;
}

/**
 * Tells the row in which unit the reader searched: 100 with a currency becomes fiatAmount 100 with
 * searchByFiat, and 100 without one becomes coinAmount 100.
 */
const soughtIn = ({ amount, currency }: BestOffersCriteria) =>
  currency ? { fiatAmount: amount, searchByFiat: true } : { coinAmount: amount };

const styles = StyleSheet.create({
  list: { gap: 12 },
  // Another amount is looked for.
  old: { opacity: 0.5 },
});
