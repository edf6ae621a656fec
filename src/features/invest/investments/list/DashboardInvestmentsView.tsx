import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { sendEventLog } from '@/core/analytics';
import {
  subscribeAccumulatedPriceLadderChanges,
  unsubscribeAccumulatedPriceLadderChanges,
} from '@/core/market/actions';
import { useInFront } from '@/features/swap/live-market';
import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { Icon } from '@/ui/classic/Icon';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { InvestmentTabs } from './InvestmentTabs';

/** Everything that the user invests in coins, or did. */
export function DashboardInvestmentsView() {
  useInFront([subscribeAccumulatedPriceLadderChanges], [unsubscribeAccumulatedPriceLadderChanges]);
  useEffect(() => sendEventLog('invest_view_histories'), []);
  return (
    <ContainerCompact testID="dashboard-investments">
      <View style={styles.page}>
        {!isNativeApp && (
          <View style={styles.title}>
            <Icon icon="analytics" size={20} />
            <VText heading={1} type="h3">
              {translate('mangage_investments')}
            </VText>
          </View>
        )}
        <Card>
          <InvestmentTabs />
        </Card>
      </View>
    </ContainerCompact>
  );
}

const styles = StyleSheet.create({
  page: { gap: 12, paddingTop: 16 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
