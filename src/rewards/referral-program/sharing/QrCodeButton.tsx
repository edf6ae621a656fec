/*
 * Shows a button with only an icon and keeps beside it whether the QR dialog is open. A press
 * opens the dialog with the given url as its value, and the dialog's onClose sets the state back.
 */
import { useState } from 'react';
import { translate } from '@/i18n';
import { QrDialog } from '@/ui/atoms/QrDialog';
import { Button } from '@/ui/kit/Button';
import { Icon } from '@/ui/kit/Icon';

interface Props {
  url: string;
  size: 'small' | 'large';
}

/** For a friend who stands beside the user with a phone. */
export function QrCodeButton({ url, size }: Props) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Button
        type="light"
        size={size}
        accessibilityLabel={translate('qr_code')}
        left={<Icon name="qrcode" size={20} />}
        onPress={() => setOpen(true)}
      />
      <QrDialog open={isOpen} onClose={() => setOpen(false)} value={url} />
    </>
  );
}
