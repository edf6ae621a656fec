/*
 * Builds the column of choices: a card with the side, the amount and the best offer, and the
 * filters below it. The amount field and the best offer get the same `input`, so both work on one
 * amount. The fragment leaves width and spacing to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/ui/kit/config/colors';
import { FilterCard } from '../../filters/FilterCard';
import { QuickAmountField } from '../../quick-trade/QuickAmountField';
import { OfferTypeTab } from '../OfferTypeTab';
import { BestOffer } from './BestOffer';
import type { BoardProps } from './board';
import { Extras } from './Extras';

/** What somebody wants: to buy or to sell, how much, from whom, and the best offer for it. */
export const WishPanel = ({ market, quickTrade, input }: BoardProps) => (
  <>
    <View style={styles.card}>
      <OfferTypeTab offerType={market.side} onChange={market.setSide} />
      <View style={styles.form}>
        <QuickAmountField quickTrade={quickTrade} input={input} />
        <BestOffer market={market} input={input} />
        <Extras />
      </View>
    </View>
    <FilterCard />
  </>
);

const styles = StyleSheet.create({
  card: { borderRadius: 4, backgroundColor: COLORS.white, overflow: 'hidden' },
  form: { padding: 16, gap: 16 },
});
