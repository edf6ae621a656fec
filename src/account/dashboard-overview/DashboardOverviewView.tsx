/*
 * Puts together the balance, the active trades and the user's own offers, in two columns with a
 * line between them. It takes no props and holds no state of its own: what each list shows is
 * settled by the props given here, and the two lists of offers differ in `offerType` and
 * `pageKey`.
 */
import { StyleSheet, View } from 'react-native';
import { OffersList } from '@/p2p/offers';
import { TradesList } from '@/p2p/trading/trades-list';
import { Hr } from '@/ui/atoms/Hr';
import { Container } from '@/ui/base/Container';
import { BalanceBanner, useLiveBalances } from '@/wallet/dashboard/wallets';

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
