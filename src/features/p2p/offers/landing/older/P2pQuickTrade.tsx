/*
 * Joins the coin choice, the amount field, the payment filter and the best offer in one panel. The
 * amount field writes to an input that BestOffer reads, so a new amount changes the result without
 * a submit step.
 */
import { StyleSheet, View } from 'react-native';
import { useIsLoggedIn } from '@/core/session';
import { COLORS } from '@/ui/kit/config/colors';
import { QuickAmountField } from '../../best-offers/QuickAmountField';
import { QuickTradeExtras } from '../../best-offers/QuickTradeExtras';
import { useAmountInput } from '../../best-offers/useAmountInput';
import type { QuickTrade } from '../../best-offers/useQuickTrade';
import { PaymentSettingsBar } from '../../filters/PaymentSettingsBar';
import { CoinSelector } from '../CoinSelector';
import { BestOffer } from '../market/BestOffer';
import type { useMarket } from '../useMarket';

/**
 * No input among the props, unlike in the newer boards: this panel makes its own.
 */
interface P2pQuickTradeProps {
  market: ReturnType<typeof useMarket>;
  quickTrade: QuickTrade;
}

/** An amount, and at once the best offer for it. */
export function P2pQuickTrade({ market, quickTrade }: P2pQuickTradeProps) {
  // Has to be one call shared by both children; a second call in BestOffer would not follow what
  // is typed in the field.
  const input = useAmountInput(quickTrade);
  const isLoggedIn = useIsLoggedIn();
  // The background follows a flag on quickTrade, whereas BestOffer picks its text colours by
  // useGeneration, so a change of colours has to look at both.
  return (
    <View style={[styles.panel, quickTrade.isUserP2PV2Enabled ? styles.white : styles.violet]}>
      <CoinSelector coinCurrency={market.coin} query={market.query} />
      <QuickAmountField quickTrade={quickTrade} input={input} isLabelInside />
      <PaymentSettingsBar type={market.side} />
      {isLoggedIn && <QuickTradeExtras quickTrade={quickTrade} />}
      <BestOffer market={market} input={input} />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 12, padding: 16, borderBottomLeftRadius: 4, borderBottomRightRadius: 4 },
  white: { backgroundColor: COLORS.white },
  violet: { backgroundColor: COLORS.darkPurple700 },
});
