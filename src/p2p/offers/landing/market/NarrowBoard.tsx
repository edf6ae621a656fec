/*
 * Stacks the whole market in one column: coin, side, amount, payment settings, the note with the
 * figures, and then the offers. The side is changed through `market.setSide`, and the amount field
 * works on the `quickTrade` and `input` that the caller owns. OfferQuickList gets no props,
 * because it reads coin and side from useMarket itself.
 */
import { StyleSheet, View } from 'react-native';
import { Container } from '@/ui/base/Container';
import { PaymentSettingsBar } from '../../filters/PaymentSettingsBar';
import { AmountField } from '../../quick-trade/AmountField';
import { CoinSelector } from '../CoinSelector';
import { OfferQuickList } from '../OfferQuickList';
import { MobileView } from '../OfferTypeTab';
import type { BoardProps } from './board';
import { MarketNote } from './MarketNote';

/** For phones: the first offers stand under two rows of choices. */
export const NarrowBoard = ({ market, quickTrade, input }: BoardProps) => (
  <Container>
    <View style={styles.board}>
      <CoinSelector coinCurrency={market.coin} query={market.query} />
      <MobileView offerType={market.side} onChange={market.setSide} />
      <AmountField quickTrade={quickTrade} input={input} isLabelInside />
      <PaymentSettingsBar type={market.side} />
      <MarketNote market={market} />
      <OfferQuickList />
    </View>
  </Container>
);

const styles = StyleSheet.create({ board: { gap: 12, paddingTop: 12 } });
