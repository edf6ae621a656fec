/*
 * One invoice in the merchant's list: a charge row named after its payer, with a button that opens
 * the invoice's details.
 */
import type { useStateGo } from '@/core/app-state';
import { translate } from '@/i18n';
import type { MerchantCharge } from '@/merchant/payment/records';
import { Button } from '@/ui/kit/Button';
import { ChargeRow } from '../ChargeRow';

interface Props {
  merchantInvoice: MerchantCharge;
  isFirst: boolean;
  /**
   * Handed down by the parent, so a row calls no hook of its own for moving on.
   */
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
