/*
 * Asks the owner to accept a loss against the market before the offer is saved. OfferForm's submit
 * opens it instead of saving; confirming submits the form a second time.
 */
import { useFormikContext } from 'formik';
import { useState } from 'react';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import type { OfferFormValues } from '../../records';
import { offerToSave } from '../../rules';
import { LossConsent, useLossToMarket } from '../../standing';
import { useOfferCreateEdit } from '../OfferCreateEditContext';

/** A price worse than the market's is saved only once its owner says so. */
export function BadPriceConfirmDialog() {
  const { values, submitForm } = useFormikContext<OfferFormValues>();
  const { showBadPriceWarningDialog, setShowBadPriceWarningDialog, setBadPriceConfirmed } = useOfferCreateEdit();
  const [isAccepted, setAccepted] = useState(false);
  // The values go through offerToSave as they do on submit, so the loss is that of the offer as it
  // would be sent. No loss counts as 0.
  const loss = useLossToMarket(offerToSave(values)) ?? 0;
  const close = () => {
    setShowBadPriceWarningDialog(false);
    setAccepted(false); // the next one may be for another price
  };
  return (
    <ConfirmDialog
      testID="bad-price"
      modalSize="md"
      isOpened={showBadPriceWarningDialog}
      title={translate('DIALOGS_CONFIRMATION')}
      confirmText={translate('button_confirm')}
      cancelText={translate('offers_change')}
      disableConfirmButton={!isAccepted}
      onConfirm={() => {
        // This has to come before submitForm: submit reads the mark, and without it would only
        // open the dialog again. It is kept in a ref, so no render is needed in between.
        setBadPriceConfirmed(true);
        close();
        void submitForm();
      }}
      onClose={close}
      body={<LossConsent side={values.offer_type} loss={loss} isGiven={isAccepted} onChange={setAccepted} />}
    />
  );
}
