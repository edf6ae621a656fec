/*
 * A dialog that keeps its own open state. The parent opens it through the handle on the ref, and
 * confirming or dismissing closes it from within, so the parent has nothing to reset.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';

export interface ScanErrorHandle {
  show(): void;
}

/** The scanned code is none of the exchange's. */
export function ScanErrorDialog({ ref }: { ref: Ref<ScanErrorHandle> }) {
  const [isOpened, setOpened] = useState(false);
  // The empty list is enough: a state setter stays the same over all renders.
  useImperativeHandle(ref, () => ({ show: () => setOpened(true) }), []);
  const close = () => setOpened(false);
  return (
    <ConfirmDialog
      isOpened={isOpened}
      modalSize="md"
      title={translate('invalid_qr_code')}
      body={translate('invalid_qr_code_description')}
      confirmText={translate('DIALOGS_OK')}
      hideCancelButton
      backdropClose
      onConfirm={close}
      onClose={close}
    />
  );
}
