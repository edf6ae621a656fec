/*
 * Draws an info icon that opens an explanation in a dialog; whether it is open is known only here.
 */
import { useState } from 'react';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { Icon } from '@/ui/classic/Icon';

/** Says which trades are counted. */
export function UncompletedTradeCountInfoDialog() {
  const [isOpened, setOpened] = useState(false);
  // Serves both ways out of the dialog: with the confirm button hidden there is nothing to decide,
  // only to close.
  const close = () => setOpened(false);
  return (
    <>
      <Icon icon="info" size={14} accessibilityLabel={translate('information')} onClick={() => setOpened(true)} />
      <ConfirmDialog
        isOpened={isOpened}
        title={translate('information')}
        body={translate('number_of_uncompleted_trade_tooltip')}
        hideConfirmButton
        cancelText={translate('close')}
        onCancel={close}
        onClose={close}
      />
    </>
  );
}
