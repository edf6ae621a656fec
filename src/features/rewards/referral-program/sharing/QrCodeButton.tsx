/*
 * A button with a QR icon that opens a dialog with the link as a scannable code and the invitation
 * text below it. Whether the dialog is open is local state, so nothing outside has to know of it.
 * Both standard dialog buttons are hidden, since there is nothing to confirm, and closing only
 * sets the state back.
 */
import { useState } from 'react';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { Button } from '@/ui/kit/Button';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { ZorvQR } from '@/ui/media/ZorvQR';

interface Props {
  /**
   * Becomes the content of the code as it is, so it has to be the complete address that the
   * friend's phone should open.
   */
  url: string;
  /** What the friend reads below the code. */
  invitation: string;
  size: 'small' | 'large';
}

/** For a friend who stands beside the user with a phone. */
export function QrCodeButton({ url, invitation, size }: Props) {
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
      <ConfirmDialog
        isOpened={isOpen}
        modalSize="sm"
        title={translate('qr_code')}
        hideCancelButton
        hideConfirmButton
        onClose={() => setOpen(false)}
        body={
          <VerticalLayout itemSpacing="lg">
            <ZorvQR text={url} center />
            <VText type="l2" align="center">
              {invitation}
            </VText>
          </VerticalLayout>
        }
      />
    </>
  );
}
