/*
 * Turns the form's values into an invoice request and dispatches it. The amount stays the string
 * that was typed, while the description and the payer lose their outer spaces. Cancelling leads to
 * the same place as the page's parent link.
 */
import { useDispatch } from 'react-redux';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { Card } from '@/ui/kit/Card';
import { ForMerchants, MerchantPage } from '../../shared';
import { useWayBack } from '../useWayBack';
import { createMerchantInvoice } from './actions';
import { InvoiceCreateForm, type InvoiceValues } from './InvoiceCreateForm';

export function InvoiceCreatePage() {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  const to = useWayBack();
  // Nothing is awaited here: the saga moves on to the new invoice or shows why it failed.
  const send = ({ amount, description, emailOrUsername }: InvoiceValues) =>
    void dispatch(
      createMerchantInvoice({
        coin_amount: amount,
        description: description.trim(),
        payer_username_or_email: emailOrUsername.trim(),
      }),
    );
  return (
    <MerchantPage testID="invoice-create" title={translate('create_new_invoice')} parent={to}>
      <ForMerchants>
        <Card>
          <InvoiceCreateForm onCancel={() => stateGo(to)} onSubmit={send} />
        </Card>
      </ForMerchants>
    </MerchantPage>
  );
}
