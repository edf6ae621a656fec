import { StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { Container } from '@/ui/base/Container';
import { later } from '@/ui/shared/later';
import { OfferQuickList } from '../OfferQuickList';
import type { BoardProps } from './board';
import { CoinChips } from './CoinChips';
import { MarketHeading } from './MarketHeading';
import { OffersCount } from './OffersCount';

// The offers are what people came for. What stands beside them has its place and comes a moment later.
const AdsRatesPanel = later(async () => (await import('../ads-rates/AdsRatesPanel')).AdsRatesPanel, null);
const WishPanel = later(async () => (await import('./WishPanel')).WishPanel, null);

/** In a window of this height what one wants is in sight as a whole, and stays there while the offers scroll. */
const WHOLE_WISH = 780;

/** For wide windows: what one wants on the left, what there is on the right. */
export const WideBoard = (board: BoardProps) => (
  <Container>
    <View style={styles.head}>
      <MarketHeading market={board.market} />
      <AdsRatesPanel coinCurrency={board.market.coin} />
    </View>
    <View style={styles.columns}>
      <View style={[styles.wish, useWindowDimensions().height >= WHOLE_WISH && styles.sticky]}>
        <WishPanel {...board} />
      </View>
      <View style={styles.offers}>
        <View style={styles.row}>
          <CoinChips market={board.market} />
          <OffersCount market={board.market} />
        </View>
        <OfferQuickList />
      </View>
    </View>
  </Container>
);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', gap: 32, paddingTop: 28 },
  columns: { flexDirection: 'row', alignItems: 'flex-start', gap: 24, marginTop: 24 },
  wish: { width: 340, gap: 16 },
  sticky: { position: 'sticky', top: 80 } as unknown as ViewStyle,
  offers: { flex: 1, minWidth: 0, gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
});
