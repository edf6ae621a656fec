/*
 * Draws the user's invoices as rows, or a notice when there are none. It is wrapped in
 * withLoading, and the section above supplies the list's state and the function that loads it.
 */
import { View } from 'react-native';
import type { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { type LoadedList, withLoading } from '@/navigation';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import type { MerchantCharge } from '../../payment/records';
import { InvoiceItem } from './InvoiceItem';

interface Props extends LoadedList {
  merchantInvoices: MerchantCharge[];
  stateGo: ReturnType<typeof useStateGo>;
}

export const InvoiceList = withLoading({ displayWhileLoading: false })(
  ({ merchantInvoices, error, stateGo }: Props) => {
    // Stands before the check for length, so that a failed load is not told as having no invoices.
    if (error) return null;
    if (merchantInvoices.length === 0) return <EmptyBox title={translate('no_invoice')} />;
    return (
      <View testID="invoice-list">
        {merchantInvoices.map((invoice, index) => (
          <InvoiceItem key={invoice.ref} merchantInvoice={invoice} isFirst={index === 0} stateGo={stateGo} />
        ))}
      </View>
    );
  },
);
