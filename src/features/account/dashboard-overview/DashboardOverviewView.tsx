import { StyleSheet, View } from 'react-native';
import { TradesList } from '@/features/p2p/my-trades/list';
import { OffersList } from '@/features/p2p/offers';
import { BalanceBanner, useLiveBalances } from '@/features/wallet/dashboard/wallets';
import { Container } from '@/ui/base/Container';
import { Hr } from '@/ui/classic/Hr';

/** Each list leads on to its own page. */
export function DashboardOverviewView() {
  useLiveBalances(true);
  return (
    <Container testID="dashboard-overview">
      <View style={styles.column}>
        <BalanceBanner />
        <TradesList tradeStatus="active" hasLink />
      </View>
      <Hr />
      <View style={styles.column}>
        {/* Columns for comparing traders say nothing about one's own offers. */}
        <OffersList offerScope="my" isV2Point1={false} filters={{ offerType: 'buy' }} hasLink pageKey="buy-page" />
        <OffersList offerScope="my" isV2Point1={false} filters={{ offerType: 'sell' }} hasLink pageKey="sell-page" />
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({ column: { gap: 24, paddingVertical: 12 } });
