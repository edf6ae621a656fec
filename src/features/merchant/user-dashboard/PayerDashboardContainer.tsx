/*
 * Shows a user's payments or their invoices, as the address says and not by local state. Pressing
 * a tab only navigates; the new params then choose the section, which reads and loads its own
 * list. The rights in the store decide which tabs are offered.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useStateGo } from '@/core/location';
import { selectUserAllowedPaymentGatewayFeatures } from '@/core/session';
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { PageHead } from '@/navigation/location/PageHead';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { SegmentTab } from '@/ui/kit/SegmentTab';
import { useIsOfferedHere } from '../shared';
import { InvoiceSection } from './invoices/InvoiceSection';
import { ChargesHistoryContainer } from './payments/ChargesHistoryContainer';
import type { Category } from './records';

/**
 * The right a user needs for each tab to be offered.
 */
const rightFor = { payment: 'view_payment', invoice: 'invoice' } as const;
const names = { payment: 'payments', invoice: 'merchant_invoices' } as const;

/** The address says which of the two lists is open, and how what stands there stands. */
export function PayerDashboardContainer({ match: { params } }: Pick<PageProps, 'match'>) {
  const stateGo = useStateGo();
  const rights = useSelector(selectUserAllowedPaymentGatewayFeatures) ?? [];
  // The tabs are drawn from this same array, so the index that a press reports fits
  // `offered[index]`. With the 'invoice' right alone it is ['invoice'], and no tabs are drawn.
  const offered = (['payment', 'invoice'] as const).filter(one => rights.includes(rightFor[one]));
  const mayRegister = useIsOfferedHere();
  const { status = 'pending' } = params;
  // The address comes first, then the first list offered, then 'payment' for a user with neither
  // right.
  const category: Category = params.category ?? offered[0] ?? 'payment';
  // Changing the list starts again at 'pending', whatever status the other one was showing.
  const open = (index: number) =>
    stateGo({
      type: 'root.paymentGatewayUserDashboard',
      payload: { category: offered[index], status: 'pending' },
    });
  return (
    <ContainerCompact testID="payments-and-invoices">
      <PageHead title={translate('payments_and_invoices')} />
      <View style={styles.page}>
        {offered.length > 1 && (
          <SegmentTab
            tabs={offered.map(one => ({ name: translate(names[one]) }))}
            currentTab={offered.indexOf(category)}
            onChangeTab={open}
          />
        )}
        {category === 'invoice' ? <InvoiceSection status={status} /> : <ChargesHistoryContainer status={status} />}
        {mayRegister && !rights.includes('charge') && translate('payments_and_invoices_description')}
      </View>
    </ContainerCompact>
  );
}

const styles = StyleSheet.create({ page: { gap: 12 } });
