/*
 * Shows a button that only opens a question; the order is given up through `onStop` when the user
 * confirms, and closing the dialog leaves it as it is.
 */
import { useState } from 'react';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { VButton, type VButtonProps } from '@/ui/classic/VButton';

/**
 * The caller chooses size and width only; `variant` and `outline` are set after the spread and
 * stay fixed.
 */
interface Props extends Pick<VButtonProps, 'size' | 'block'> {
  onStop(): void;
}

/** Takes back an order that waits for its price, after asking. */
export function StopOrderButton({ onStop, ...look }: Props) {
  const [isOpened, setOpened] = useState(false);
  const close = () => setOpened(false);
  return (
    <>
      <VButton {...look} variant="tertiary" outline onClick={() => setOpened(true)}>
        {translate('close_order')}
      </VButton>
      <ConfirmDialog
        isOpened={isOpened}
        title={translate('close_order')}
        body={translate('swap_stop_order_confirm')}
        confirmText={translate('close_order')}
        cancelText={translate('swap_keep_order')}
        onConfirm={() => {
          // The dialog closes right after the call, without waiting for anything that it started.
          onStop();
          close();
        }}
        onClose={close}
      />
    </>
  );
}
