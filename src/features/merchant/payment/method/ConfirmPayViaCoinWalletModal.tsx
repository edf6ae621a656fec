/*
 * Asks once more, naming amount and coin, before a wallet payment is sent. It keeps no state: the
 * caller decides when it shows, and both answers are handed on to ConfirmDialog as they come.
 */
import { type Amount, displayCurrency, formatCoinAmount } from '@/core/amounts';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';

interface Props {
  show: boolean;
  onConfirm(): void;
  onClose(): void;
  paymentCoinCurrency: string;
  paymentCoinAmount: Amount;
}

/** The last question before the money leaves the wallet. */
export const ConfirmPayViaCoinWalletModal = ({
  show,
  paymentCoinCurrency: coin,
  paymentCoinAmount,
  ...answers
}: Props) => (
  <ConfirmDialog
    isOpened={show}
    title={translate('dialogConfirmation')}
    body={translate('pay_via_vantorix_coin_wallet_confirmation', {
      coin_amount: formatCoinAmount(paymentCoinAmount, coin, { stripInsignificantZeros: true }),
      coin_currency: displayCurrency(coin),
    })}
    {...answers}
  />
);
