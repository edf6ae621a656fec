import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useUpdate } from '@/core/hooks';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { createOfferV2 } from '../../actions';
import { offerEditSlice } from '../../editing';
import { offerToSave } from '../../rules';
import { LossConsent, useLossToMarket } from '../../standing';
import { useCreateEditOffer } from '../form';
import { OfferSummary } from './OfferSummary';

/** Shows the whole offer once more; only from here it is published. By a price worse than the market's, only after a clear yes. */
export function OfferPreview() {
  const dispatch = useDispatch();
  const { mode, offerId, offerType, isPreviewed, closePreview, ...form } = useCreateEditOffer();
  const { saving } = useSelector(offerEditSlice.select);
  /** The price for which somebody said yes, and no other. */
  const [acceptedPrice, setAcceptedPrice] = useState<number>();
  const offer = offerToSave(form.offer);
  const price = form.offerPriceCalculator.pricePerCoin;
  const loss = useLossToMarket(offer);
  const isAccepted = acceptedPrice === price;
  // What was refused is told in a notice; the form is there as it was.
  useUpdate(() => {
    if (!saving) closePreview();
  }, [saving]);

  const publish = () => {
    dispatch(createOfferV2({ offer, offerId }));
    if (!offerId) closePreview(); // the next page publishes it
  };
  return (
    <ConfirmDialog
      testID="offer-preview"
      modalSize="md"
      isOpened={isPreviewed}
      title={translate('preview')}
      confirmText={translate(mode === 'edit' ? 'button_update' : 'escrow_create_offer')}
      cancelText={translate('offers_change')}
      loading={saving}
      disableConfirmButton={loss !== undefined && !isAccepted}
      onConfirm={publish}
      onClose={closePreview}
      body={
        isPreviewed && (
          <>
            <OfferSummary offer={offer} />
            {loss !== undefined && (
              <LossConsent
                side={offerType}
                loss={loss}
                isGiven={isAccepted}
                onChange={isGiven => setAcceptedPrice(isGiven ? price : undefined)}
              />
            )}
          </>
        )
      }
    />
  );
}
