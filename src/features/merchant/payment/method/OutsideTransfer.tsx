import { translate } from '@/i18n';
import { Fact, Facts } from '@/ui/shared/Facts';
import { outsideTransfer } from '../outsideTransfer';
import type { MerchantCharge, PaymentMethod } from '../records';

interface Props {
  charge: MerchantCharge;
  paymentMethod?: PaymentMethod;
}

/** What the network takes, and what arrives, when the coin goes on to an address outside. */
export function OutsideTransfer({ charge, paymentMethod }: Props) {
  const transfer = outsideTransfer(charge, paymentMethod);
  if (!transfer) return null;
  return (
    <Facts>
      <Fact label={translate('merchant_network_fee')}>{transfer.formattedWithdrawalFee}</Fact>
      <Fact label={translate('merchant_receives')}>{transfer.formattedReceivingAmount}</Fact>
    </Facts>
  );
}
