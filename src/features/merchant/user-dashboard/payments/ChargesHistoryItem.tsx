/*
 * Shows one payment under the shop's name. While it is in one of the pending steps a button leads
 * to its payment page, found by `ref`.
 */
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import type { MerchantCharge } from '../../payment/records';
import { ChargeRow } from '../../shared';

interface Props {
  merchantCharge: MerchantCharge;
  isFirst: boolean;
}

/** Its payer has something to do there, or can see it arrive. */
const pendingSteps = ['pending', 'confirmed', 'processing'];

export function ChargesHistoryItem({ merchantCharge: charge, isFirst }: Props) {
  const stateGo = useStateGo();
  // 'pending' and 'confirmed' get the text for paying, 'processing' the one for details, and a
  // 'completed' payment has no button.
  const { ref, status } = charge;
  return (
    <ChargeRow charge={charge} name={charge.merchant_name} isFirst={isFirst}>
      {pendingSteps.includes(status) && (
        <Button
          size="extra-small"
          title={translate(status === 'processing' ? 'view_details' : 'merchant_pay')}
          onPress={() => stateGo({ type: 'root.merchantPaymentPay', payload: { ref } })}
        />
      )}
    </ChargeRow>
  );
}
