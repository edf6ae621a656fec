/*
 * Shows the user's invoices of one status and offers a new one to whoever has the right. The list
 * is read from the slice, and `load` dispatches the action that asks for it. That one function
 * serves the list as onLoad and useLiveList as reload, so both ask for the same kind of records.
 * Unlike the payments section, this one has no loading effect of its own.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useStateGo } from '@/core/location';
import { selectUserAllowedPaymentGatewayFeatures } from '@/core/session';
import { translate } from '@/i18n';
import { useLiveList } from '@/navigation/location/useLiveList';
import { Button } from '@/ui/kit/Button';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { loadMerchantCharges, subscribeMerchantCharges, unsubscribeMerchantCharges } from '../actions';
import { StatusTabs } from '../StatusTabs';
import { useChargeList } from '../slice';
import { InvoiceList } from './InvoiceList';

/** The invoices that the user has sent, and the way to a new one. */
export function InvoiceSection({ status }: { status: string }) {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  // Also undefined while there are no rights in the store, and then the button stays away.
  const mayInvoice = useSelector(selectUserAllowedPaymentGatewayFeatures)?.includes('invoice');
  // Perpective and status must be the same here as in `load`, or the section would read another
  // list than the one it asks for. What is left in `list` goes on to InvoiceList.
  const { merchantCharges, ...list } = useChargeList({ perpective: 'merchant', status });
  // With status 'pending', load({ page: 2 }) asks for the second page of pending invoices; without
  // a page the field is undefined.
  const load = ({ page }: { page?: number }) =>
    void dispatch(loadMerchantCharges({ perpective: 'merchant', status, category: 'invoice', page }));
  useLiveList({ subscribe: subscribeMerchantCharges, unsubscribe: unsubscribeMerchantCharges, reload: load });
  return (
    <Card>
      <View style={styles.head}>
        <VText heading={2} type="h6">
          {translate('merchant_invoices')}
        </VText>
        {mayInvoice && (
          <Button
            size="small"
            testID="create-invoice"
            title={translate('create_new_invoice')}
            onPress={() => stateGo({ type: 'root.merchantInvoiceCreate' })}
          />
        )}
      </View>
      <StatusTabs category="invoice" status={status} />
      <InvoiceList {...list} merchantInvoices={merchantCharges} filters={{ status }} onLoad={load} stateGo={stateGo} />
    </Card>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
});
