/*
 * Shows one sent invoice in the shared ChargeRow, under its payer's name, with a button to its
 * details. The button passes the numeric id, since that route takes digits only, while lists tell
 * charges apart by `ref`.
 */
import type { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import type { MerchantCharge } from '../../payment/records';
import { ChargeRow } from '../../shared';

interface Props {
  merchantInvoice: MerchantCharge;
  isFirst: boolean;
  stateGo: ReturnType<typeof useStateGo>;
}

export const InvoiceItem = ({ merchantInvoice: invoice, isFirst, stateGo }: Props) => (
  <ChargeRow charge={invoice} name={invoice.payer_username} isFirst={isFirst}>
    <Button
      type="light"
      size="extra-small"
      title={translate('view_details')}
      onPress={() => stateGo({ type: 'root.merchantInvoiceDetails', payload: { id: invoice.id } })}
    />
  </ChargeRow>
);
