/*
 * Chooses between two rows for an offer in a list. OlderOfferItem, loaded on demand, takes the
 * classic market, previews and the creator's own offers; the rest goes to BestOffersListItem.
 */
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
  const { offer, isOfferCreator, preview, readonly, showInBestOffer } = props;
  const isNewer = useGeneration() !== 'classic';
  // A classic reader still gets the newer row where showInBestOffer is set, but a v2 reader's own
  // offer gets the older one.
  if (isOfferCreator || preview || !(isNewer || showInBestOffer)) return <OlderOfferItem {...props} />;

  // Without a counter side to show, or in a readonly list, no click handler is passed.
  const { counterOfferType, displayCounterOfferType, handleClickOffer } = rowItemOf(props);
  return (
    <BestOffersListItem
      offer={offer}
      offerId={offer.id}
      tradeType={counterOfferType}
      onItemClick={displayCounterOfferType && !readonly ? handleClickOffer : undefined}
    />
  );
});
