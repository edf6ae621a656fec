import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { Card } from '@/ui/kit/Card';
import { SegmentTab } from '@/ui/kit/SegmentTab';
import { FundHead, FundName } from '../FundHead';
import { useEarnFund } from '../fund';
import { EntryList } from './EntryList';
import type { Kind } from './kinds';

const types: Kind[] = ['deposit', 'withdrawal'];

/** The address names the fund, and which list opens first. */
export function EarnTransactionsPage({ match: { params } }: PageProps) {
  const fundId: string = params.fundId;
  const [kind, setKind] = useState<Kind>(params.type);
  const { fund } = useEarnFund(fundId);
  return (
    <ContainerCompact testID="earn-transactions">
      <FundHead title={translate('transactions_history')} fundId={fundId} />
      <Card style={styles.card}>
        {fund && <FundName fund={fund} />}
        <SegmentTab
          size="small"
          tabs={[{ name: translate('fund_deposits') }, { name: translate('fund_withdrawals') }]}
          currentTab={types.indexOf(kind)}
          onChangeTab={index => setKind(types[index] ?? 'deposit')}
        />
        {/* Each kind has its own news. */}
        <EntryList key={kind} kind={kind} fundId={fundId} />
      </Card>
    </ContainerCompact>
  );
}

const styles = StyleSheet.create({ card: { gap: 12 } });
