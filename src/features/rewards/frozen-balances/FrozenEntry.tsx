import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { DisplayBalanceView } from '@/core/accounts/hiding';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';

interface Props {
  /** As it is read: "0.5 BTC". */
  amount: string;
  /** For what it waits. */
  why: string;
  testID?: string;
  /** What can be done about it. */
  children?: ReactNode;
}

/** An amount that is locked, with the reason beside it. */
export const FrozenEntry = ({ amount, why, testID, children }: Props) => (
  <Card size="lg" testID={testID} style={styles.card}>
    <FrozenAmount amount={amount} />
    <VText color="text600">{why}</VText>
    {children}
  </Card>
);

/** Who hides their balances hides these too. */
const FrozenAmount = ({ amount }: Pick<Props, 'amount'>) => (
  <VText type="l1" bold>
    <DisplayBalanceView>{amount}</DisplayBalanceView>
  </VText>
);

const styles = StyleSheet.create({ card: { gap: 4 } });
