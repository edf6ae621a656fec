/*
 * Shows a text as a QR code in a small modal. One onClose serves both the modal and the title bar,
 * and an empty value leaves the body without a code.
 */
import { translate } from '@/i18n/translate';
import { TitleBar } from '../base/modal/TitleBar';
import { ZorvQR } from '../media/ZorvQR';
import { Dialog } from './Dialog';
import { VModal } from './VModal';

export interface QrDialogProps {
  open?: boolean;
  onClose?: () => void;
  /** What a scanner reads. */
  value?: string;
}

/** A code for another phone to scan. */
export const QrDialog = ({ open, onClose, value = '' }: QrDialogProps) => (
  <VModal open={open} onClose={onClose} size="sm" backdropClose>
    <Dialog>
      <TitleBar title={translate('qr_code')} onClose={onClose} />
      <Dialog.Body>{value !== '' && <ZorvQR text={value} center />}</Dialog.Body>
    </Dialog>
  </VModal>
);
