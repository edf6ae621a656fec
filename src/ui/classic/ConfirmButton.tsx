/*
 * Couples a button with a `ConfirmDialog` and keeps the open state between them. A press opens the
 * dialog, and either answer or closing ends it unless the caller passes an `onCancel`.
 */
import { type ReactNode, useState } from 'react';
import { translate } from '@/i18n/translate';
import { ConfirmDialog, type ConfirmDialogProps } from './ConfirmDialog';
import { VButton, type VButtonProps } from './VButton';

export interface ConfirmButtonProps {
  buttonId?: string;
  buttonProps?: Partial<VButtonProps> & { text?: ReactNode };
  /** `visible`: open from the start. */
  modalProps: Omit<ConfirmDialogProps, 'onConfirm'> & { onConfirm: () => void; visible?: boolean };
  onOpen?: () => void;
}

/** A button that acts only after a second yes. */
export function ConfirmButton({ buttonId, buttonProps = {}, modalProps, onOpen }: ConfirmButtonProps) {
  const { text, ...look } = buttonProps;
  // `visible` is read for the first drawing only; later changes don't open or close the dialog.
  // Title and body in `dialog` replace the defaults, but `isOpened` and `onClose` are set after
  // it.
  const { visible = false, onConfirm, ...dialog } = modalProps;
  const [isOpened, setOpened] = useState(visible);
  return (
    <>
      <VButton
        {...look}
        testID={buttonId}
        onClick={() => {
          setOpened(true);
          onOpen?.();
        }}
      >
        {text}
      </VButton>
      <ConfirmDialog
        title={translate('dialogConfirmation')}
        body={translate('dialogAreYouSure')}
        {...dialog}
        isOpened={isOpened}
        onClose={() => setOpened(false)}
        onConfirm={() => {
          // Closes first and returns nothing, so the dialog doesn't wait for a promise from
          // `onConfirm`.
          setOpened(false);
          onConfirm();
        }}
      />
    </>
  );
}
ConfirmButton.displayName = 'BaseConfirmButton';
