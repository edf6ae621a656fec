/*
 * Picks what to show for one loan from two things in the store: the loan itself and the error of
 * loading it. With neither there is a skeleton; an error can stand above a loan that is already
 * there. An active loan gets its due date and the payment form, while one with another status
 * shows what was sold, if anything, and how it ended.
 */
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n';
import { Card } from '@/ui/kit/Card';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { inCoin } from '../../coin-input';
import { Content } from '../Content';
import { useFixedLending, useFixedLendingLoanInfo } from '../hooks';
import { LoanDue } from '../LoanDue';
import { LoanEnd } from '../LoanEnd';
import { isWhole } from '../loanInfo';
import { CollateralDebtSection } from './CollateralDebtSection';
import type { Kind } from './kinds';
import { PaymentForm } from './PaymentForm';

interface Props {
  loanRef: string;
  kind: Kind;
  onReload(): void;
}

/** Without the loan there is no form: nobody pays for one that they do not see. */
export function LoanCard({ loanRef, kind, onReload }: Props) {
  // This is empty while the store holds a loan with another reference, so the previous loan never
  // appears under this address.
  const loan = useFixedLendingLoanInfo(loanRef);
  const { loanInfoError } = useFixedLending();
  // Checking ref alone is enough, because infoOf fills the fields together. What was not sold is
  // null, hence the checks below.
  const isThere = isWhole(loan);
  return (
    <Card style={styles.card}>
      {loanInfoError && <LoadFailed message={loanInfoError} onReload={onReload} isPart={isThere} />}
      {!isThere && !loanInfoError && <Skeleton rows={4} rowHeight={56} />}
      {isThere && (
        <>
          <CollateralDebtSection loanInfo={loan} />
          {loan.status === 'active' ? (
            <>
              <LoanDue at={loan.dueAt} />
              <PaymentForm loan={loan} kind={kind} />
            </>
          ) : (
            <>
              {loan.soldCollateral && (
                <Content
                  text={translate('lending_detail_sold')}
                  value={inCoin(loan.soldCollateral, loan.collateralCurrency)}
                />
              )}
              {loan.soldAtPrice && (
                <Content
                  text={translate('fixed_lending_was_sold_at')}
                  value={inCoin(loan.soldAtPrice, loan.borrowCurrency)}
                />
              )}
              <LoanEnd status={loan.status} />
            </>
          )}
        </>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({ card: { gap: 20 } });
