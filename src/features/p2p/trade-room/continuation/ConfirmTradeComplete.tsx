import type { ReactNode } from 'react';
import { translate } from '@/i18n';
import { inTitleCase } from '@/i18n/inTitleCase';
import { isTestEnv } from '@/platform/target';
import { useSheet } from '@/ui/base/modal/useSheet';
import { BottomSheet } from '@/ui/kit/BottomSheet';
import { VText } from '@/ui/kit/VText';

interface ConfirmTradeCompleteProps {
  isOpened: boolean;
  confirmationMessage: ReactNode;
  handleClose(): void;
  handleCancel(): void;
  onConfirm(): void;
  submitting?: boolean;
  /** The share by which this order moves the price. */
  priceImpact?: number;
  /** The user wants it all the same. */
  acceptBadPrice?: boolean;
  /** The order came from the quick purchase, and "no" leads back there. */
  isVantorixExpress?: boolean;
}

const BAD_IMPACT = 0.1;

/** The last yes to an order whose money has just arrived. */
export function ConfirmTradeComplete({
  isOpened,
  confirmationMessage,
  handleClose,
  handleCancel,
  onConfirm,
  submitting = false,
  priceImpact = 0,
  acceptBadPrice = false,
  isVantorixExpress = false,
}: ConfirmTradeCompleteProps) {
  return (
    <BottomSheet
      ref={useSheet(isOpened)}
      width={450}
      title={translate('complete_your_order')}
      animation={!isTestEnv}
      onClose={handleClose}
      actionButtons={[
        {
          testID: 'dialog-cancel',
          type: 'light',
          title: isVantorixExpress
            ? translate('back_to_page', { page: inTitleCase(translate('menu_express')) })
            : translate('dialogNo'),
          onPress: handleCancel,
        },
        {
          testID: 'dialog-confirm',
          title: translate('dialogYes'),
          disabled: priceImpact >= BAD_IMPACT && (!acceptBadPrice || submitting),
          // A second tap must not buy a second time, whether the button shows it or not.
          onPress: () => submitting || onConfirm(),
        },
      ]}
    >
      <VText type="l2">{confirmationMessage}</VText>
    </BottomSheet>
  );
}
