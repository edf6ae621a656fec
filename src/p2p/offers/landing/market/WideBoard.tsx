/*
 * Lays the market out in a head and two columns. The head has the title and a panel of rates,
 * whose buttons change the side just as the tabs below do. On the left stand the side, the amount,
 * the best offer and the filters; on the right the coins, the count and the offers. The amount
 * field and the best offer share one `input`, while OfferQuickList reads the market by itself.
 */
import { StyleSheet, View } from 'react-native';
import { Container } from '@/ui/base/Container';
import { COLORS } from '@/ui/kit/config/colors';
import { FilterCard } from '../../filters/FilterCard';
import { AmountField } from '../../quick-trade/AmountField';
import { AdsRatesPanel } from '../ads-rates/AdsRatesPanel';
import { OfferQuickList } from '../OfferQuickList';
import { OfferTypeTab } from '../OfferTypeTab';
import { BestOffer } from './BestOffer';
import type { BoardProps } from './board';
import { CoinChips } from './CoinChips';
import { MarketHeading } from './MarketHeading';
import { OffersCount } from './OffersCount';

/** For wide windows: what one wants on the left, what there is on the right. */
export const WideBoard = ({ market, quickTrade, input }: BoardProps) => (
  <Container>
    <View style={styles.head}>
      <MarketHeading market={market} />
      <AdsRatesPanel
        coinCurrency={market.coin}
        onPressBuy={() => market.setSide('buy')}
        onPressSell={() => market.setSide('sell')}
      />
    </View>
    <View style={styles.columns}>
      <View style={styles.wish}>
        <View style={styles.card}>
          <OfferTypeTab offerType={market.side} onChange={market.setSide} />
          <View style={styles.form}>
            <AmountField quickTrade={quickTrade} input={input} />
            <BestOffer market={market} input={input} />
          </View>
        </View>
        <FilterCard />
      </View>
      <View style={styles.offers}>
        <View style={styles.row}>
          <CoinChips market={market} />
          <OffersCount market={market} />
        </View>
        <OfferQuickList />
      </View>
    </View>
  </Container>
);

/**
 * The left column stays 340 wide and the offers take the rest. `minWidth: 0` lets them become
 * narrower than their content, which a flex child in a browser otherwise refuses. `overflow:
 * 'hidden'` cuts the tabs to the card's round corners.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', gap: 32, paddingTop: 28 },
  columns: { flexDirection: 'row', alignItems: 'flex-start', gap: 24, marginTop: 24 },
  wish: { width: 340, gap: 16 },
  card: { borderRadius: 4, backgroundColor: COLORS.white, overflow: 'hidden' },
  form: { padding: 16, gap: 16 },
  offers: { flex: 1, minWidth: 0, gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
});
