/*
 * Stacks the whole market in one column: coin and rates, side, amount, payment filter, then the
 * count and the offers. The market, quickTrade and input objects come from the parent and are only
 * handed on. The amount field and SellAll share one input, so selling all writes into the same
 * amount that the field works with. The side switch calls market.setSide, which navigates, and the
 * new side comes back through the market prop. useMarketTitle is a hook called inside the markup,
 * so it has to stay outside any condition.
 */
import { StyleSheet, View } from 'react-native';
import { Container } from '@/ui/base/Container';
import { UnseenHeading } from '@/ui/base/UnseenHeading';
import { COLORS } from '@/ui/kit/config/colors';
import { later } from '@/ui/shared/later';
import { PaymentSettingsBar } from '../../filters/PaymentSettingsBar';
import { CoinSelector } from '../CoinSelector';
import { OfferQuickList } from '../OfferQuickList';
import { MobileView } from '../OfferTypeTab';
import { BothRates } from './BothRates';
import type { BoardProps } from './board';
import { Extras } from './Extras';
import { useMarketTitle } from './MarketHeading';
import { OffersCount } from './OffersCount';
import { SellAll } from './SellAll';

// Nobody types before the first offers are there: they don't wait for what a field needs.
const QuickAmountField = later(
  async () => (await import('../../best-offers/QuickAmountField')).QuickAmountField,
  () => <View style={styles.field} />,
);

/** For phones: the first offers stand under two rows of choices. */
export const NarrowBoard = ({ market, quickTrade, input }: BoardProps) => (
  <Container>
    <UnseenHeading>{useMarketTitle(market)}</UnseenHeading>
    <View style={styles.board}>
      <View style={styles.coin}>
        <CoinSelector coinCurrency={market.coin} query={market.query} />
        <BothRates coin={market.coin} />
      </View>
      <MobileView offerType={market.side} onChange={market.setSide} />
      <QuickAmountField quickTrade={quickTrade} input={input} isLabelInside />
      <SellAll market={market} input={input} />
      <PaymentSettingsBar type={market.side} />
      <Extras />
      <View style={styles.note}>
        <OffersCount market={market} />
      </View>
      <OfferQuickList />
    </View>
  </Container>
);

/**
 * The field style draws an empty box while QuickAmountField loads, which holds 56 of height for it
 * in the column.
 */
const styles = StyleSheet.create({
  board: { gap: 12, paddingTop: 8 },
  coin: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
  },
  field: { height: 56, borderWidth: 1, borderRadius: 4, borderColor: COLORS.gray500, backgroundColor: COLORS.white },
  // Keeps its height while the figure is on its way.
  note: { minHeight: 18 },
});
