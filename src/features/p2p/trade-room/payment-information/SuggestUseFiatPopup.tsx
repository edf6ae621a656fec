import { useEffect, useState } from 'react';
import { translate } from '@/i18n';
import { Alert } from '@/ui/classic/Alert';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';

interface SuggestUseFiatPopupProps {
  isOpened: boolean;
  isSeller?: boolean;
  isBuyer?: boolean;
  currency: string;
}

/** Tells how the next trade can be faster. Its reader closes it; it opens again when its owner says so anew. */
export function SuggestUseFiatPopup({ isOpened, isSeller, isBuyer, currency }: SuggestUseFiatPopupProps) {
  const [opened, setOpened] = useState(isOpened);
  useEffect(() => setOpened(isOpened), [isOpened]);
  const close = () => setOpened(false);
  const words = { currency: currency.toUpperCase() };
  return (
    <ConfirmDialog
      isOpened={opened}
      hideCancelButton
      buttonsAlignedRight
      confirmText={translate('close')}
      onConfirm={close}
      onClose={close}
      body={
        <Alert variant="info">
          {isSeller && translate('suggest_seller_use_fiat_wallet', words)}
          {isBuyer && translate('suggest_buyer_use_fiat_wallet', words)}
        </Alert>
      }
    />
  );
}
