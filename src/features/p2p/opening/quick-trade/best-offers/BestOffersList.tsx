/*
 * Renders a search result as a list in one of two layouts, a table with a header on wide web
 * screens or spaced cards elsewhere. The search state decides what appears: an error with a
 * reload, a skeleton, nothing, or the rows. Rows from an earlier search stay visible but dimmed
 * while a new one runs, so the list does not jump.
 */
import { memo, useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { isWeb } from '@/platform/target';
import { useLgScreen } from '@/ui/kit/config/screens';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import type { QuickTradeState } from '../../../offers/best-offers';
import { findTargetOffers } from '../../../offers/best-offers/actions';
import { BestOffersListItem, type BestOffersListItemProps, useGeneration } from '../../../offers/offer-row';
import { OfferListHeader, Rows } from '../../../offers/offers-list';
import type { QuickTradeProps } from '../records';

interface BestOffersListProps extends QuickTradeProps {
  search: QuickTradeState;
  onItemClick: BestOffersListItemProps['onItemClick'];
}

/** Who takes the amount, the best offer first. */
export const BestOffersList = memo(function BestOffersList(props: BestOffersListProps) {
  const { type, mode, coinAmount, fiatAmount, search, onItemClick } = props;
  const { criteria, offers, offersIds, loading, error } = search;
  const dispatch = useDispatch();
  const isWide = useLgScreen();
  const isTable = useGeneration() === 'v2.1' && isWeb && isWide;
  // Cards get their spacing as padding inside the row, while table rows touch each other.
  const gap = isTable ? 0 : 8;
  // Kept stable between renders, so it must list every value a row shows; one left out would leave
  // rows with an old amount or handler.
  const renderRow = useCallback(
    ({ item: id }: { item: string }) => {
      // An id may have no record in `offers`; its row then stays empty instead of failing.
      const offer = offers[id];
      return (
        <View style={{ paddingBottom: gap }}>
          {offer && (
            <BestOffersListItem
              offerId={id}
              offer={offer}
              tradeType={type}
              coinCurrency={mode}
              coinAmount={coinAmount}
              fiatAmount={fiatAmount}
              searchByFiat={fiatAmount !== undefined}
              onItemClick={onItemClick}
            />
          )}
        </View>
      );
    },
    [offers, type, mode, coinAmount, fiatAmount, onItemClick, gap],
  );
  // The error comes before the ids, so a failed search hides older rows too. Reloading repeats the
  // last criteria and does nothing if there are none.
  if (error !== undefined)
    return <LoadFailed message={error} onReload={() => criteria && dispatch(findTargetOffers(criteria))} />;
  if (offersIds.length === 0) return loading ? <Skeleton rows={2} rowHeight={82} /> : null;
  return (
    <View testID="best-offers-list" aria-busy={loading} style={[styles.list, loading && styles.old]}>
      {isTable && <OfferListHeader offerType={type === 'buy' ? 'sell' : 'buy'} />}
      <Rows ids={offersIds} rowHeight={isTable ? 82 : 158} renderRow={renderRow} />
    </View>
  );
});

const styles = StyleSheet.create({
  list: { gap: 12 },
  // Another amount is looked for.
  old: { opacity: 0.5 },
});
