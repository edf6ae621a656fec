import { memo } from 'react';
import { Box } from '@/ui/kit/Box';
import { useMdScreen } from '@/ui/kit/config/screens';
import { BestOffersListItem } from '../offer-row/BestOffersListItem';
import { useGeneration } from '../offer-row/generation';
import { OfferToolbox } from '../offer-toolbox';
import { HorizontalOfferItem, VerticalOfferItem } from './classicRows';
import { OfferStatus } from './OfferStatus';
import { type OfferItemProps, rowItemOf } from './rowItem';

/** An offer in a list: what it costs, how much there is, how one pays, and whom. */
export const OfferItem = memo(function OfferItem(props: OfferItemProps) {
  const { offer, offerScope, isOfferCreator, preview, readonly, showInBestOffer } = props;
  const isNewer = useGeneration() !== 'classic';
  const isMdScreen = useMdScreen();
  const item = rowItemOf(props);

  if ((isNewer || showInBestOffer) && !isOfferCreator && !preview)
    return (
      <BestOffersListItem
        offer={offer}
        offerId={offer.id}
        tradeType={item.counterOfferType}
        onItemClick={item.displayCounterOfferType && !readonly ? item.handleClickOffer : undefined}
      />
    );
  const Layout = isMdScreen ? HorizontalOfferItem : VerticalOfferItem;
  return (
    <Box testID={`offer-item-${offer.id}`} backgroundColor="white" padding="4x" style={{ gap: 12 }}>
      <Layout {...item} />
      {isOfferCreator &&
        !preview &&
        (offerScope === 'my' && !readonly ? <OfferToolbox offer={offer} /> : <OfferStatus disabled={offer.disabled} />)}
    </Box>
  );
});
