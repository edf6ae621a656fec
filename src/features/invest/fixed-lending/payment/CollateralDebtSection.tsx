/*
 * Shows the two sides of a loan as rows of the same build: the debt in the borrowed currency and
 * the collateral in its own. It takes a whole loan, so neither row has to deal with a missing
 * amount, and it reads nothing from the store.
 */
import { StyleSheet, View } from 'react-native';
import { type Amount, displayCurrency } from '@/core/amounts';
import { translate } from '@/i18n';
import { CoinIconWithText } from '@/ui/classic/CoinIconWithText';
import { VText } from '@/ui/kit/VText';
import { inCoin } from '../../coin-input';
import type { LoanInfo } from '../loanInfo';

/** What a loan owes, and what stands for it. */
export const CollateralDebtSection = ({ loanInfo }: { loanInfo: Required<LoanInfo> }) => (
  <View style={{ gap: 16 }}>
    <Asset type="debt" amount={loanInfo.totalDebt} currency={loanInfo.borrowCurrency} />
    <Asset type="collateral" amount={loanInfo.currentCollateralAmount} currency={loanInfo.collateralCurrency} />
  </View>
);

/**
 * The keys are also the allowed values of type, and they go into the test IDs: debt gives
 * fl-debt-value, which the tests look up. Renaming a key changes those IDs too.
 */
const labels = { debt: 'fixed_lending_total_debt', collateral: 'fixed_lending_collateral' } as const;

interface AssetProps {
  type: keyof typeof labels;
  amount: Amount;
  currency: string;
}

const Asset = ({ type, amount, currency }: AssetProps) => (
  <View style={styles.asset}>
    <CoinIconWithText testID={`fl-${type}-currency`} icon={currency} size={30}>
      <VText bold>{displayCurrency(currency)}</VText>
    </CoinIconWithText>
    <View style={styles.amount}>
      <VText testID={`fl-${type}-label`} color="text500" align="right">
        {translate(labels[type])}
      </VText>
      <VText testID={`fl-${type}-value`} bold align="right">
        {inCoin(amount, currency)}
      </VText>
    </View>
  </View>
);

const styles = StyleSheet.create({
  asset: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  amount: { flexShrink: 1, gap: 2 },
});
