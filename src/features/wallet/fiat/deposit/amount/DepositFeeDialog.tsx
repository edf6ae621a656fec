/*
 * Offers an info icon that opens a dialog with the fee tiers of one currency. Whether it is open
 * is local state, so the caller has nothing to control.
 */
import { useState } from 'react';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { Icon } from '@/ui/classic/Icon';
import { FeeTiers } from './FeeTiers';

/** Tells what deposits of each size cost. */
export function DepositFeeDialog({ currency }: { currency: string }) {
  const [isOpened, setOpened] = useState(false);
  // Serves both the confirm button and dismissal: the dialog only informs, so there is no decision
  // to tell apart.
  const close = () => setOpened(false);
  return (
    <>
      <Icon
        testID="fee-deposit-info-icon"
        icon="info"
        size={14}
        color="secondary-light"
        accessibilityLabel={translate('fee_details')}
        onClick={() => setOpened(true)}
      />
      <ConfirmDialog
        modalSize="md"
        title={translate('fee_details')}
        isOpened={isOpened}
        onClose={close}
        onConfirm={close}
        confirmText={translate('close')}
        hideCancelButton
        buttonsAlignedRight
        body={<FeeTiers currency={currency} />}
      />
    </>
  );
}
