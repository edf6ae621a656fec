/*
 * Puts a small round button on the page and, once that is pressed, a dialog with the QR code and
 * the address as plain text below it. Whether it is open is local state. Both buttons of the
 * dialog are hidden, so its onClose is what leads back to the page. The code may say more than the
 * text: a caller can pass `code` with a tag, while the words below it are `address`.
 */
import { useState } from 'react';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { PlainText } from '@/ui/classic/PlainText';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { Button } from '@/ui/kit/Button';
import { Icon } from '@/ui/kit/Icon';
import { ZorvQR } from '@/ui/media/ZorvQR';
import type { CoinAddressDivProps } from './CoinAddressDiv';

type Props = Pick<CoinAddressDivProps, 'address' | 'code' | 'coinName'>;

/** Shows an address large enough to be scanned from afar. */
export function QRButton({ address, code = address, coinName }: Props) {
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
      <ConfirmDialog
        isOpened={isOpen}
        modalSize="md"
        title={translate('your_coin_wallet', { coin: coinName })}
        hideCancelButton
        hideConfirmButton
        onClose={() => setOpen(false)}
        body={
          <VerticalLayout itemSpacing="lg">
            <ZorvQR text={code} center />
            <PlainText size={16} color="secondary" align="center">
              {address}
            </PlainText>
          </VerticalLayout>
        }
      />
    </>
  );
}
