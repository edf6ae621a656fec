/*
 * Shows one invoice by the id in the address and keeps it current. Loading goes through the store:
 * the page dispatches an action, and the slice gives back the record or an error. The same load
 * function serves the first load, live updates and the reload button.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { setTranslated } from '@/core/env';
import { translate } from '@/i18n';
import { PaymentGatewayContactSupport } from '@/merchant/shared';
import type { PageProps } from '@/navigation';
import { useLiveList } from '@/navigation/location/useLiveList';
import { ContainerCompact } from '@/ui/atoms/ContainerCompact';
import { Box } from '@/ui/components/Box';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { BackBand } from '../BackBand';
import { useWayBack } from '../useWayBack';
import { loadMerchantInvoice, subscribeMerchantInvoice, unsubscribeMerchantInvoice } from './actions';
import { InvoiceFacts } from './InvoiceFacts';
import { merchantInvoiceDetails } from './slice';

export function InvoiceDetailsPage({ match: { params } }: Pick<PageProps, 'match'>) {
  const { id } = params;
  const dispatch = useDispatch();
  const { merchantInvoice: found, error } = useSelector(merchantInvoiceDetails.select);
  const load = () => void dispatch(loadMerchantInvoice({ id }));
  useLiveList({ subscribe: subscribeMerchantInvoice, unsubscribe: unsubscribeMerchantInvoice, reload: load });
  // Runs again for another id, as the page may stay mounted while the address changes.
  useEffect(load, [id]);
  useEffect(() => void setTranslated(translate('merchant_invoice')), []);
  // The address holds text, the record a number.
  const invoice = String(found?.id) === String(id) ? found : null;
  // If the slice still holds invoice 16 when the address says 17, the skeleton shows rather than
  // the wrong invoice. An error takes the skeleton's place, but it doesn't hide an invoice that is
  // already there: a failed reload leaves the facts below the message.
  return (
    <ContainerCompact testID="invoice-details">
      <View style={styles.page}>
        <BackBand to={useWayBack()} />
        <Box size="lg">
          {error && <LoadFailed message={error} onReload={load} />}
          {invoice ? <InvoiceFacts invoice={invoice} /> : !error && <Skeleton rows={4} rowHeight={44} />}
        </Box>
        <PaymentGatewayContactSupport />
      </View>
    </ContainerCompact>
  );
}

const styles = StyleSheet.create({ page: { gap: 16, paddingVertical: 16 } });
