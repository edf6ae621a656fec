import { translate } from '@/i18n';
import { useSheet } from '@/ui/base/modal/useSheet';
import { BottomSheet } from '@/ui/kit/BottomSheet';
import { CodeReader } from '@/ui/media/CodeReader';
import { readQrCode } from './qrAddress';

interface Props {
  onScan(found: ReturnType<typeof readQrCode>): void;
  onClose(): void;
}

/** Reads the address from a QR code. */
export const AddressScanner = ({ onScan, onClose }: Props) => (
  <BottomSheet
    ref={useSheet(true)}
    title={translate('scan_address')}
    shouldPreventMultiModal={false} // the field may stand in a sheet
    onClose={onClose}
  >
    <CodeReader guide={translate('scan_address_guide')} onScan={text => onScan(readQrCode(text))} />
  </BottomSheet>
);
