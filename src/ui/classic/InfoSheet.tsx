/*
 * Shows an explanation with a single close button, as a `BottomSheet` when
 * `selectUserP2PV2Enabled` holds for the user and as a `Modal` otherwise. Both get the same ref,
 * test ID and `onClose`, so the code that opens the popup need not know which one appears.
 */
import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { selectUserP2PV2Enabled } from '@/core/session/selectors';
import { translate } from '@/i18n/translate';
import { isTestEnv } from '@/platform/target';
import { useSheet } from '../base/modal/useSheet';
import { BottomSheet } from '../kit/BottomSheet';
import type { ButtonProps } from '../kit/Button';
import { Modal } from '../kit/Modal';
import { VText } from '../kit/VText';
import { VTextWrapper } from './VTextWrapper';

interface InfoSheetProps {
  isOpened: boolean;
  closeModal(): void;
  message: ReactNode;
  /**
   * Used by the bottom sheet alone, where null or undefined gives way to the general word for
   * information.
   */
  title?: ReactNode;
  /**
   * Matters to the `Modal` alone, which is centred unless this is set.
   */
  alignTop: boolean;
}

/** The explanation behind an information icon. */
export function InfoSheet({ isOpened, closeModal, message, title, alignTop }: InfoSheetProps) {
  const popup = useSheet(isOpened);
  const isNewer = useSelector(selectUserP2PV2Enabled);
  const closeButton: ButtonProps = {
    testID: 'dialog-confirm',
    accessibilityRole: 'button',
    title: translate('close'),
    // Asks the popup to close through its ref instead of calling `closeModal` directly; with an
    // empty ref the press does nothing.
    onPress: () => popup.current?.close(),
  };
  const common = { ref: popup, testID: 'modal-dialog', animation: !isTestEnv, onClose: closeModal };
  return isNewer ? (
    <BottomSheet
      {...common}
      title={title ?? translate('information')}
      scroll
      // Also for an icon that stands in a sheet.
      shouldPreventMultiModal={false}
      actionButtons={[{ ...closeButton, type: 'primary' }]}
    >
      <VText type="l2">{message}</VText>
    </BottomSheet>
  ) : (
    <Modal {...common} centered={!alignTop} actionButtons={[closeButton]}>
      <VTextWrapper size={16}>{message}</VTextWrapper>
    </Modal>
  );
}
