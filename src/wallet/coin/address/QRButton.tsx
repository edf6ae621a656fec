/*
 * Draws a small round button that opens a dialog with an address as a QR code and, below it, as
 * text. Whether the dialog is open is kept in the button itself, so each button on a page opens
 * its own.
 */
import { useState } from 'react';
import { translate } from '@/i18n';
import { Dialog } from '@/ui/components/Dialog';
import { PlainText } from '@/ui/components/PlainText';
import { VerticalLayout } from '@/ui/components/VerticalLayout';
import { VModal } from '@/ui/components/VModal';
import { Button } from '@/ui/kit/Button';
import { Icon } from '@/ui/kit/Icon';
import { ZorvQR } from '@/ui/media/ZorvQR';

interface Props {
  /**
   * Goes into the code exactly as given, with no scheme, amount or tag added, and is repeated as
   * text so that the two can be compared.
   */
  address: string;
  /**
   * Used for the title of the dialog only; it does not become part of the code.
   */
  coinName: string;
}

/** Shows an address large enough to be scanned from afar. */
export function QRButton({ address, coinName }: Props) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Button
        type="light"
        size="extra-small"
        shape="circle"
        accessibilityLabel={translate('qr_code')}
        left={<Icon name="qrcode" size={20} />}
        onPress={() => setOpen(true)}
      />
      <VModal open={isOpen} onClose={() => setOpen(false)} size="md">
        <Dialog>
          <Dialog.Header>{translate('your_coin_wallet', { coin: coinName })}</Dialog.Header>
          <Dialog.Body>
            <VerticalLayout itemSpacing="lg">
              <ZorvQR text={address} center />
              <PlainText size={16} color="secondary" align="center">
                {address}
              </PlainText>
            </VerticalLayout>
          </Dialog.Body>
        </Dialog>
      </VModal>
    </>
  );
}
