/*
 * Writes the word "via" and after it the payment's name, which is left to `PaymentName` except for
 * a wallet that the server's settings give a name.
 */
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { VText } from '@/ui/components/VText';
import { PaymentName, type PaymentNameProps } from '@/ui/shared/PaymentName';

interface PaymentMethodProps extends Omit<PaymentNameProps, 'giftCardType'> {
  /**
   * Adds a dash before "via" and changes nothing else.
   */
  isMdScreen?: boolean;
}

/** By which way a price is meant: "via Vietcombank". */
export function PaymentMethod({ isMdScreen, ...payment }: PaymentMethodProps) {
  // Used for `fiat_wallet` alone; when it is empty, that method too is named by `PaymentName`.
  const walletName = useServerEnv<string>('fiat_wallet_display_name_in_quick_trade');
  return (
    <VText size={16} color="base">
      <VText color="base-light">{`${isMdScreen ? ' – ' : ''}${translate('via')} `}</VText>
      {walletName && payment.paymentMethod === 'fiat_wallet' ? (
        <VText bold>{walletName}</VText>
      ) : (
        <PaymentName {...payment} />
      )}
    </VText>
  );
}
