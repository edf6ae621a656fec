/*
 * Shows the deposits or the withdrawals of one fund under two tabs. The chosen tab is not kept in
 * state but in the route: a tap navigates with the new type, and the params that come back select
 * the tab and the list.
 */
import { StyleSheet } from 'react-native';
import { useStateGo } from '@/core/app-state';
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { ContainerCompact } from '@/ui/atoms/ContainerCompact';
import { Card } from '@/ui/kit/Card';
import { SegmentTab } from '@/ui/kit/SegmentTab';
import { FundHead } from '../FundHead';
import { useEarnFund } from '../fund';
import { EntryList } from './EntryList';
import type { Kind } from './kinds';

/**
 * The order has to match the tabs below, because the index is translated both ways: "withdrawal"
 * selects tab 1, and a tap on tab 1 navigates to "withdrawal".
 */
const types: Kind[] = ['deposit', 'withdrawal'];

export function EarnTransactionsPage({ match: { params } }: PageProps) {
  // The cast checks nothing at run time; a type outside the list would give the index -1.
  const { fundId, type } = params as { fundId: string; type: Kind };
  const stateGo = useStateGo();
  const { fund } = useEarnFund(fundId);
  return (
    <ContainerCompact testID="earn-transactions">
      <Card style={styles.card}>
        <FundHead title={translate('transactions_history')} fund={fund} />
        <SegmentTab
          size="small"
          tabs={[{ name: translate('fund_deposits') }, { name: translate('fund_withdrawals') }]}
          currentTab={types.indexOf(type)}
          onChangeTab={index => stateGo({ type: 'root.earnTransactions', payload: { fundId, type: types[index] } })}
        />
        {/* Each kind has its own news. */}
        <EntryList key={type} kind={type} fundId={fundId} />
      </Card>
    </ContainerCompact>
  );
}

const styles = StyleSheet.create({ card: { gap: 12, marginTop: 16 } });
