import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useUpdate } from '@/core/hooks';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { AlertSection } from '@/ui/kit/AlertSection';
import { CheckBox } from '@/ui/kit/CheckBox';
import { isBadPrice } from '../../../offers';
import { createOfferV2 } from '../../actions';
import { offerEditSlice } from '../../editing';
import { offerToSave } from '../../rules';
import { useCreateEditOffer } from '../form';
import { OfferSummary } from './OfferSummary';

/** Shows the whole offer once more; only from here it is published. By a price worse than the market's, only after a clear yes. */
export function OfferPreview() {
  const dispatch = useDispatch();
  const { mode, offerId, offerType, adsRates, isPreviewed, closePreview, ...form } = useCreateEditOffer();
  const { saving } = useSelector(offerEditSlice.select);
  /** The price for which somebody said yes, and no other. */
  const [acceptedPrice, setAcceptedPrice] = useState<number>();
  const offer = offerToSave(form.offer);
  const price = form.offerPriceCalculator.pricePerCoin;
  const isBad = isBadPrice(offer, adsRates.bid, adsRates.ask);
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
      disableConfirmButton={isBad && !isAccepted}
      onConfirm={publish}
      onClose={closePreview}
      body={
        isPreviewed && (
          <>
            <OfferSummary offer={offer} />
            {isBad && (
              <>
                <AlertSection hideCloseBtn type="warning" content={translate(`bad_${offerType}_price_warning`)} />
                <CheckBox
                  testID="accept-bad-price"
                  checked={isAccepted}
                  title={translate(`accept_bad_${offerType}_price`)}
                  onPress={() => setAcceptedPrice(isAccepted ? undefined : price)}
                />
              </>
            )}
          </>
        )
      }
    />
  );
}
