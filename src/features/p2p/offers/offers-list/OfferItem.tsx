import { memo } from 'react';
import { later } from '@/ui/shared/later';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { BestOffersListItem } from '../offer-row/BestOffersListItem';
import { useGeneration } from '../offer-row/generation';
import { type OfferItemProps, rowItemOf } from './rowItem';

const OlderOfferItem = later(
  async () => (await import('./OlderOfferItem')).OlderOfferItem,
  <Skeleton rows={1} rowHeight={108} />,
);

/** An offer in a list: what it costs, how much there is, how one pays, and whom. */
export const OfferItem = memo(function OfferItem(props: OfferItemProps) {
  const { offer, isOfferCreator, offerScope, preview, readonly, showInBestOffer } = props;
  const isNewer = useGeneration() !== 'classic';
  // In the market and on a profile an own offer is one among others; only its owner's own list has the tools for it.
  const isManaged = isOfferCreator && offerScope === 'my';
  if (isManaged || preview || !(isNewer || showInBestOffer)) return <OlderOfferItem {...props} />;

  const { counterOfferType, displayCounterOfferType, handleClickOffer, setShowQuickEdit } = rowItemOf(props);
  return (
    <BestOffersListItem
      offer={offer}
      offerId={offer.id}
      tradeType={counterOfferType}
      isOwn={isOfferCreator}
      onChangePrice={isOfferCreator && setShowQuickEdit ? () => setShowQuickEdit(true) : undefined}
      onItemClick={displayCounterOfferType && !readonly ? handleClickOffer : undefined}
    />
  );
});
