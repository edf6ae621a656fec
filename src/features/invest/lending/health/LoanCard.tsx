import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Alert } from '@/ui/classic/Alert';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import type { LendingPosition } from '../records';
import { LoanRisk } from './LoanRisk';
import { useRisk } from './useRisk';

/** How the user's loan stands. If it ends before their eyes because collateral was sold, they read why. */
export function LoanCard({ position }: { position: LendingPosition }) {
  const hasLoan = !!position.borrows?.length;
  // As the loan ended: whoever withdraws the rest later has not lost it.
  const isAllSold = useMemo(() => position.deposits?.length === 0, [hasLoan]);
  const isSold = useRisk(position)?.isSold;
  const [wasSold, setWasSold] = useState(false);
  useEffect(() => {
    if (hasLoan) setWasSold(!!isSold);
  }, [hasLoan, isSold]);
  if (!hasLoan && !wasSold) return null;
  return (
    <Card size="lg" style={styles.loan}>
      {!hasLoan && (
        <VText heading={2} type="h6">
          {translate('lending_type_liquidation')}
        </VText>
      )}
      {hasLoan ? (
        <LoanRisk position={position} />
      ) : (
        <Alert variant="danger">
          <View role="alert">
            <VText>{translate(isAllSold ? 'lending_detail_liquidation_all' : 'lending_detail_liquidation')}</VText>
          </View>
        </Alert>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({ loan: { gap: 12 } });
