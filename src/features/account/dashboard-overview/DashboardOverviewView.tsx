/*
 * Lays out the balances, the active trades and the user's own buy and sell offers. On a wide
 * screen the trades stand beside the offers, otherwise everything is stacked in one column. The
 * lists come from other features; `OwnOffers` sets the shared offers list up for the user's own
 * offers, once for each type.
 */
import { StyleSheet, View } from 'react-native';
import { TradesList } from '@/features/p2p/my-trades/list';
import { OffersList } from '@/features/p2p/offers';
import { MoneyBand, useLiveBalances } from '@/features/wallet/dashboard/wallets';
import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { Container } from '@/ui/base/Container';
import { useLgScreen } from '@/ui/kit/config/screens';
import { TitleWithLink } from '@/ui/shared/TitleWithLink';

/** Money, who waits for the user, and what they offer. Each list leads on to its own page. */
export function DashboardOverviewView() {
  useLiveBalances(true);
  const isWide = useLgScreen();
  return (
    <Container testID="dashboard-overview">
      <View style={[styles.page, isNativeApp && styles.onPhone]}>
        <MoneyBand />
        <View style={isWide ? styles.besides : styles.page}>
          <View style={isWide && styles.trades}>
            <TradesList tradeStatus="active" hasLink />
          </View>
          <View style={[styles.page, isWide && styles.offers]}>
            <OwnOffers offerType="buy" title={translate('myBuyOffersHeader')} />
            <OwnOffers offerType="sell" title={translate('mySellOffersHeader')} />
          </View>
        </View>
      </View>
    </Container>
  );
}

/**
 * The type goes into both the filter and the page key, so the two lists on this page have keys of
 * their own: `buy-page` and `sell-page`.
 */
const OwnOffers = ({ offerType, title }: { offerType: 'buy' | 'sell'; title: string }) => (
  <View style={styles.list}>
    <TitleWithLink title={title} to={{ type: 'root.dashboard.escrow.offers' }} />
    {/* Columns for comparing traders say nothing about one's own offers. */}
    <OffersList
      offerScope="my"
      isV2Point1={false}
      isNarrow
      hideOfferHeader
      filters={{ offerType }}
      pageKey={`${offerType}-page`}
    />
  </View>
);

/**
 * On a wide screen the columns share what the gap leaves at 7 to 5: of 1224 points, 24 go to the
 * gap, 700 to the trades and 500 to the offers.
 */
const styles = StyleSheet.create({
  page: { gap: 24 },
  onPhone: { paddingBottom: 12 },
  besides: { flexDirection: 'row', alignItems: 'flex-start', gap: 24 },
  trades: { flex: 7 },
  offers: { flex: 5 },
  list: { gap: 12 },
});
