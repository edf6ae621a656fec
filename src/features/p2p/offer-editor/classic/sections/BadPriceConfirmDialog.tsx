import { useFormikContext } from 'formik';
import { useState } from 'react';
import { translate } from '@/i18n';
import { ConfirmDialogWithAlert } from '@/ui/classic/ConfirmDialogWithAlert';
import { CheckBox } from '@/ui/kit/CheckBox';
import type { OfferFormValues } from '../../records';
import { useOfferCreateEdit } from '../OfferCreateEditContext';

/** Nobody gives money away by a slip: a price worse than the market's is saved only once its owner says so. */
export function BadPriceConfirmDialog() {
  const { values, submitForm } = useFormikContext<OfferFormValues>();
  const { showBadPriceWarningDialog, setShowBadPriceWarningDialog, setBadPriceConfirmed } = useOfferCreateEdit();
  const [isAccepted, setAccepted] = useState(false);
  const side = values.offer_type;
  const close = () => setShowBadPriceWarningDialog(false);
  return (
    <ConfirmDialogWithAlert
      alertAtTop
      testID="bad-price"
      modalSize="md"
      isOpened={showBadPriceWarningDialog}
      title={translate('DIALOGS_CONFIRMATION')}
      alertMessage={translate(`bad_${side}_price_warning`)}
      disableConfirmButton={!isAccepted}
      onConfirm={() => {
        setBadPriceConfirmed(true);
        close();
        void submitForm();
      }}
      onClose={close}
    >
      <CheckBox
        testID="accept-bad-price"
        checked={isAccepted}
        title={translate(`accept_bad_${side}_price`)}
        onPress={() => setAccepted(!isAccepted)}
      />
    </ConfirmDialogWithAlert>
  );
}
