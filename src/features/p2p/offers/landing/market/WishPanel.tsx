/*
 * Puts everything a user decides into one card, with the filters in a second card below.
 * QuickAmountField, SellAll and BestOffer are given the same input object, so an amount typed or
 * filled in is at once the one BestOffer reckons with. The fragment has no box of its own; spacing
 * between the cards is up to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/ui/kit/config/colors';
import { QuickAmountField } from '../../best-offers/QuickAmountField';
import { FilterCard } from '../../filters/FilterCard';
import { MobileView as SideSwitch } from '../OfferTypeTab';
import { BestOffer } from './BestOffer';
import type { BoardProps } from './board';
import { Extras } from './Extras';
import { SellAll } from './SellAll';

/** What somebody wants: to buy or to sell, how much, from whom, and the best offer for it. */
export const WishPanel = ({ market, quickTrade, input }: BoardProps) => (
  <>
    <View style={styles.card}>
      <View style={styles.form}>
        <SideSwitch offerType={market.side} onChange={market.setSide} />
        <QuickAmountField quickTrade={quickTrade} input={input} />
        <SellAll market={market} input={input} />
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
