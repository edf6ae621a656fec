/*
 * Draws the head of an investment: amount, coin name and an optional leverage badge on the left,
 * the coin's icon on the right. It reads nothing from the store, so what it shows depends on its
 * props alone.
 */
import { StyleSheet, View } from 'react-native';
import { type Amount, displayCurrency, formatCoinAmount } from '@/core/amounts';
import { CoinIconWithText } from '@/ui/classic/CoinIconWithText';
import { Lozenge } from '@/ui/classic/Lozenge';
import { VText } from '@/ui/kit/VText';

interface Props {
  baseCoin: string;
  baseAmount: Amount;
  /**
   * The badge's text is fixed at 2x, so this may be true only for a leverage of exactly 2.
   */
  isMarginInvestment: boolean;
}

/** Which coin an investment is in, and how many of it. */
export const CoinAmountInfo = ({ baseCoin, baseAmount, isMarginInvestment }: Props) => (
  <View style={styles.ends}>
    <View style={styles.amount}>
      <VText type="l2" bold>
        {formatCoinAmount(baseAmount, baseCoin)}
      </VText>
      <VText type="l2">{displayCurrency(baseCoin)}</VText>
      {isMarginInvestment && (
        <Lozenge testID="margin-2x" variant="primary-light">
          2x
        </Lozenge>
      )}
    </View>
    <CoinIconWithText icon={baseCoin} size={24} />
  </View>
);

/**
 * The amount may shrink and wrap, which leaves the icon its place on a narrow screen.
 */
const styles = StyleSheet.create({
  ends: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', gap: 12 },
  amount: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6, flexShrink: 1 },
});
