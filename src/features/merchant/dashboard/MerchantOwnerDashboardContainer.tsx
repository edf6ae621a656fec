import { StyleSheet, View } from 'react-native';
import type { PageProps } from '@/navigation';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { ForMerchants, PaymentGatewayContactSupport } from '../shared';
import { CategoryItemPills } from './categories/CategoryItemPills';
import { ChargeHistorySection } from './charges/ChargeHistorySection';
import { MerchantDashboardHeading } from './MerchantDashboardHeading';
import { MerchantSettings } from './MerchantSettings';
import { ProductListSection } from './products/ProductListSection';

/** The address says which of the lists is open. */
export function MerchantOwnerDashboardContainer({ match }: PageProps) {
  const { category = 'payment' } = match.params;
  return (
    <ContainerCompact testID="merchant-dashboard">
      <MerchantDashboardHeading />
      <ForMerchants>
        <View style={styles.choice}>
          <CategoryItemPills category={category} />
          <MerchantSettings />
        </View>
        {category === 'payment' && <ChargeHistorySection />}
        {category === 'product' && <ProductListSection />}
      </ForMerchants>
      <PaymentGatewayContactSupport />
    </ContainerCompact>
  );
}

const styles = StyleSheet.create({
  choice: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12, marginBottom: 12 },
});
