import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { selectUserP2PV2Enabled } from '@/core/session';
import { translate } from '@/i18n';
import { isTestEnv } from '@/platform/target';
import { useSheet } from '@/ui/base/modal/useSheet';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { BottomSheet } from '@/ui/kit/BottomSheet';

interface TradePopupProps {
  isOpened: boolean;
  onClose(): void;
  title: string;
  /** Does what the popup is for; it stays open until its owner closes it. Absent where the content itself does it. */
  onConfirm?: () => void;
  confirmTitle?: string;
  cancelTitle?: string;
  /** Something is still to be chosen or ticked. */
  isIncomplete?: boolean;
  /** Whoever confirms gives something up: staying is the strong button. */
  isLoss?: boolean;
  size?: 'md' | 'lg';
  children: ReactNode;
}

/** Asks something about a trade: in a sheet on the newer screens, in a dialog on the older ones. */
export const TradePopup = (props: TradePopupProps) =>
  useSelector(selectUserP2PV2Enabled) ? <TradeSheet {...props} /> : <TradeDialog {...props} />;

/** The same where every generation has the sheet. */
export function TradeSheet({
  isOpened,
  onClose,
  title,
  onConfirm,
  confirmTitle = translate('dialogYes'),
  cancelTitle = translate('dialogNo'),
  isIncomplete,
  isLoss,
  size = 'md',
  children,
}: TradePopupProps) {
  return (
    <BottomSheet
      ref={useSheet(isOpened)}
      testID="modal-dialog"
      modalSize={size}
      title={title}
      animation={!isTestEnv}
      onClose={onClose}
      actionButtons={[
        { testID: 'dialog-cancel', type: isLoss ? 'primary' : 'light', title: cancelTitle, onPress: onClose },
        ...(onConfirm
          ? [
              {
                testID: 'dialog-confirm',
                type: isLoss ? ('light' as const) : undefined,
                title: confirmTitle,
                disabled: isIncomplete,
                onPress: onConfirm,
              },
            ]
          : []),
      ]}
    >
      {children}
    </BottomSheet>
  );
}

const TradeDialog = ({
  isOpened,
  onClose,
  title,
  onConfirm,
  confirmTitle,
  cancelTitle,
  isIncomplete,
  isLoss,
  size = 'md',
  children,
}: TradePopupProps) => (
  <ConfirmDialog
    testID="modal-dialog"
    isOpened={isOpened}
    title={title}
    body={children}
    modalSize={size}
    onClose={onClose}
    onConfirm={onConfirm}
    confirmText={confirmTitle}
    cancelText={cancelTitle}
    disableConfirmButton={isIncomplete}
    isLoss={isLoss}
    hideConfirmButton={!onConfirm}
    buttonsAlignedRight={!onConfirm}
  />
);
