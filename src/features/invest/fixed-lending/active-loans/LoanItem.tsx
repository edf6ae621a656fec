/*
 * Shows one loan as a card, with its figures on top and what can still be done below. An active
 * loan gets its due time, the distance to its liquidation price and the buttons to repay or add
 * collateral; one with another status gets a notice of how it ended. The figures of a sale depend
 * on their own presence and not on the status. The card changes nothing itself: both buttons hand
 * the loan to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { Card } from '@/ui/kit/Card';
import { inCoin } from '../../coin-input';
import { Content } from '../Content';
import { LoanDue } from '../LoanDue';
import { LoanEnd } from '../LoanEnd';
import { ClosingDistance } from '../price';
import type { FixedLoan } from '../records';
import { RefId } from './RefId';

export interface LoanItemProps {
  loan: FixedLoan;
  /**
   * Gets the whole loan, and the caller takes from it what the next page needs.
   */
  onRepayDebtScreen(loan: FixedLoan): void;
  onAddCollateralScreen(loan: FixedLoan): void;
}

/** One loan: what is owed by when, and how far the sale of its collateral is away. */
export function LoanItem({ loan, onRepayDebtScreen, onAddCollateralScreen }: LoanItemProps) {
  // Collateral is shown in its own coin, debt and sale price in the borrowed currency: for USDT
  // against BTC, the sold amount is in BTC and its price in USDT. Checking status also narrows its
  // type, which LoanEnd needs, as it does not accept 'active'.
  const { ref, status, borrow_currency: currency, collateral_currency: coin } = loan;
  return (
    <Card testID={`loan-${ref}`} style={styles.card}>
      <RefId text={translate('lending_transaction_reference_id')} value={ref} />
      <View style={styles.figures}>
        <Content text={translate('fixed_lending_borrowed')} value={inCoin(loan.borrow_amount, currency)} />
        <Content
          text={translate('fixed_lending_total_debt')}
          value={inCoin(loan.total_debt, currency)}
          testID="loan-debt"
        />
        <Content text={translate('fixed_lending_collateral')} value={inCoin(loan.current_collateral_amount, coin)} />
        {status === 'active' && <LoanDue at={loan.due_at_timestamp} />}
        {loan.sold_collateral_amount && (
          <Content text={translate('lending_detail_sold')} value={inCoin(loan.sold_collateral_amount, coin)} />
        )}
        {loan.sold_at_price && (
          <Content text={translate('fixed_lending_was_sold_at')} value={inCoin(loan.sold_at_price, currency)} />
        )}
      </View>
      {status === 'active' ? (
        <>
          <ClosingDistance
            isRunning
            borrowCurrency={currency}
            collateralCurrency={coin}
            liquidationPrice={loan.liquidation_price}
          />
          <View style={styles.actions}>
            <Button title={translate('repay')} onPress={() => onRepayDebtScreen(loan)} />
            <Button
              type="light"
              title={translate('fixed_lending_add_collateral')}
              onPress={() => onAddCollateralScreen(loan)}
            />
          </View>
        </>
      ) : (
        <LoanEnd status={status} />
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16 },
  figures: { gap: 8 },
  actions: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
});
