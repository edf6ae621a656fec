import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { Card } from '@/ui/kit/Card';
import { FundHead, FundName } from '../FundHead';
import { useEarnFund } from '../fund';
import { loadEarnRebalanceRecords } from './actions';
import { RecordPages } from './RecordPages';
import { earnRebalanceRecords } from './slice';

export function EarnRebalanceHistoryPage({ match: { params } }: PageProps) {
  const { fundId } = params;
  const dispatch = useDispatch();
  const { fund, error, load } = useEarnFund(fundId);
  const history = useSelector(earnRebalanceRecords.select);
  return (
    <ContainerCompact testID="earn-rebalance-history">
      <FundHead title={translate('fund_rebalances')} fundId={fundId} />
      <Card style={styles.card}>
        {fund && <FundName fund={fund} />}
        <RecordPages
          {...history}
          records={history.fundId === fundId ? history.records : []}
          coin={fund?.coin_currency}
          filters={{ fundId }}
          error={error ?? history.error}
          onLoad={({ page }) => {
            if (error) load();
            dispatch(loadEarnRebalanceRecords({ fundId, page: Number(page) }));
          }}
        />
      </Card>
    </ContainerCompact>
  );
}

const styles = StyleSheet.create({ card: { gap: 12 } });
