import { useRef } from 'react';
import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { Button } from '@/ui/kit/Button';
import type { FiatDeposit } from '../records';
import { leaveToPay } from './paymentReturn';
import { StitchPAWebviewDialog } from './StitchPAWebviewDialog';

/** The way to the user's own bank, which pays as soon as they approve. The phone app shows it in a sheet. */
export function PayWithBank({ fiatDeposit }: { fiatDeposit: FiatDeposit }) {
  const dialog = useRef<{ open(url: string): void }>(null);
  const { payment_authorization_url: url } = fiatDeposit;
  if (!url) return null;
  const pay = () => (isNativeApp ? dialog.current?.open(url) : void leaveToPay(fiatDeposit));
  return (
    <>
      <Button fullWidth testID="pay-with-bank" title={translate('stitch_payment_authorization')} onPress={pay} />
      <StitchPAWebviewDialog ref={dialog} />
    </>
  );
}
