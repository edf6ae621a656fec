import { memo } from 'react';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import type { MerchantCharge } from '../../payment/records';
import { ChargeRow } from '../../shared';

interface Props {
  merchantCharge: MerchantCharge;
  isFirst: boolean;
}

/** One payment. Whether the money is there stands beside the amount. */
export const ChargeHistoryItem = memo(function ChargeHistoryItem({ merchantCharge, isFirst }: Props) {
  const stateGo = useStateGo();
  return (
    <ChargeRow charge={merchantCharge} name={merchantCharge.payer_username} isFirst={isFirst}>
      <Button
        type="light"
        size="extra-small"
        title={translate('view_details')}
        onPress={() => stateGo({ type: 'root.merchantChargeDetails', payload: { id: merchantCharge.id } })}
      />
    </ChargeRow>
  );
});
