/*
 * Writes a payment method as one line of text, from the word for "via" and a name.
 */
import { useServerEnv } from '@/core/env';
import { translate, withSpace } from '@/i18n';
import { PlainText } from '@/ui/classic/PlainText';
import { PaymentName, type PaymentNameProps } from '@/ui/shared/PaymentName';

interface PaymentMethodProps extends Omit<PaymentNameProps, 'giftCardType'> {
  isMdScreen?: boolean;
}

/** By which way a price is meant: "via Vietcombank". */
export function PaymentMethod({ isMdScreen, ...payment }: PaymentMethodProps) {
  // The server's name replaces the usual one for the method 'fiat_wallet' alone. If it is unset or
  // empty, that method too goes through PaymentName like the others.
  const walletName = useServerEnv<string>('fiat_wallet_display_name_in_quick_trade');
  return (
    <PlainText size={16} color="base">
      <PlainText color="base-light">{`${isMdScreen ? ' – ' : ''}${withSpace(translate('via'))}`}</PlainText>
      {walletName && payment.paymentMethod === 'fiat_wallet' ? (
        <PlainText bold>{walletName}</PlainText>
      ) : (
        <PaymentName {...payment} />
      )}
    </PlainText>
  );
}
