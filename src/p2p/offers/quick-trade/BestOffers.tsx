import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { formatUniAmount } from '@/core/amounts';
import { translate } from '@/i18n';
import { isWeb } from '@/platform/target';
import { useLgScreen } from '@/ui/kit/config/screens';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { BestOffersListItem } from '../offer-row/BestOffersListItem';
import { useGeneration } from '../offer-row/generation';
import { OfferListHeader } from '../offers-list';
import type { OfferRecord, OfferType } from '../records';
import { findTargetOffers } from './actions';
import type { BestOffersCriteria } from './records';
import type { QuickTradeState } from './slice';

interface BestOffersProps {
  search: QuickTradeState & { answered: BestOffersCriteria };
  mode: OfferType;
  onTake?(offer: OfferRecord): void;
}

/** Who takes the amount, the best offer first. */
export function BestOffers({ search, mode, onTake }: BestOffersProps) {
  const { answered, offers, offersIds, loading, error } = search;
  const dispatch = useDispatch();
  const isWide = useLgScreen();
  const isTable = useGeneration() === 'v2.1' && isWeb && isWide;
  if (error !== undefined) return <LoadFailed message={error} onReload={() => dispatch(findTargetOffers(answered))} />;
  if (offersIds.length === 0) return <EmptyBox title={translate('quick_no_offers', { amount: amountOf(answered) })} />;
  return (
    <View aria-busy={loading} style={[styles.list, loading && styles.old]}>
      {isTable && <OfferListHeader offerType={answered.offerType} />}
      <View style={{ gap: isTable ? 0 : 8 }}>
        {offersIds.map(id => {
          const offer = offers[id];
          return (
            offer && (
              <BestOffersListItem
                key={id}
                offerId={id}
                offer={offer}
                tradeType={mode}
                onItemClick={onTake}
                {...soughtIn(answered)}
              />
            )
          );
        })}
      </View>
    </View>
  );
}

const soughtIn = ({ amount, currency }: BestOffersCriteria) =>
  currency ? { fiatAmount: amount, searchByFiat: true } : { coinAmount: amount };

const amountOf = ({ amount, currency, coinCurrency }: BestOffersCriteria) =>
  formatUniAmount(amount, currency ?? coinCurrency, { unitFormat: 'unit', stripInsignificantZeros: true });

const styles = StyleSheet.create({
  list: { gap: 12 },
  // Another amount is looked for.
  old: { opacity: 0.5 },
});
