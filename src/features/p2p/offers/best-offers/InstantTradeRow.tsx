/*
 * Connects the instant trade switch to the quick trade state for the current coin and the given
 * side, and shows it as a row with a line above.
 */
import { StyleSheet, View } from 'react-native';
import { getCurrentCoin } from '@/core/amounts';
import { COLORS } from '@/ui/kit/config/colors';
import type { OfferType } from '../records';
import { InstantTradeSwitchInfo } from './InstantTradeSwitchInfo';
import { useHasWallet } from './useHasWallet';
import { useQuickTrade } from './useQuickTrade';

/** The switch where it stands among other choices about the offers. */
export function InstantTradeRow({ side }: { side: OfferType }) {
  const quickTrade = useQuickTrade({ type: side, mode: getCurrentCoin() });
  // Both hooks run on every render, because this return comes after them. Moving it above another
  // hook would break the order that React relies on.
  if (!useHasWallet()) return null;
  return (
    <View style={styles.row}>
      <InstantTradeSwitchInfo {...quickTrade} />
    </View>
  );
}

const styles = StyleSheet.create({ row: { borderTopWidth: 1, borderTopColor: COLORS.gray100 } });
