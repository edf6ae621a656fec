import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { setTranslated } from '@/core/env';
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { Card } from '@/ui/kit/Card';
import { PaymentGatewayContactSupport } from '../shared';
import { CategoryItemPills } from './categories/CategoryItemPills';
import { ChargeHistorySection } from './charges/ChargeHistorySection';
import { MerchantDashboardHeading } from './MerchantDashboardHeading';
import { ProductListSection } from './products/ProductListSection';

/** The address says which of the lists is open. */
export function MerchantOwnerDashboardContainer({ match }: PageProps) {
  const { category = 'payment' } = match.params;
  useEffect(() => void setTranslated(translate('merchant')), []);
  return (
    <ContainerCompact testID="merchant-dashboard">
      <View style={styles.page}>
        <Card>
          <MerchantDashboardHeading />
        </Card>
        <CategoryItemPills category={category} />
        {category === 'payment' && <ChargeHistorySection />}
        {category === 'product' && <ProductListSection />}
        <PaymentGatewayContactSupport />
      </View>
    </ContainerCompact>
  );
}

const styles = StyleSheet.create({ page: { paddingVertical: 16 } });
