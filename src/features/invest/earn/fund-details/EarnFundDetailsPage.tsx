import { StyleSheet } from 'react-native';
import type { PageProps } from '@/navigation';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { Card } from '@/ui/kit/Card';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { useEarnFund } from '../fund';
import { useHoldingNews } from '../fund-money';
import { EarnFundDetails } from './EarnFundDetails';

export function EarnFundDetailsPage({ match: { params } }: PageProps) {
  const { fund, error, load } = useEarnFund(params.id);
  useHoldingNews();
  return (
    <ContainerCompact testID="earn-fund-details">
      <Card style={styles.card}>
        {error && <LoadFailed message={error} onReload={load} isPart={!!fund} />}
        {fund ? <EarnFundDetails fund={fund} /> : !error && <Skeleton rows={5} rowHeight={44} />}
      </Card>
    </ContainerCompact>
  );
}

const styles = StyleSheet.create({ card: { gap: 16, marginTop: 16 } });
