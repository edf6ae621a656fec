import { memo, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsScreenRefreshing } from '@/core/app-state';
import { useDebounce } from '@/core/hooks';
import { translate } from '@/i18n';
import type { LoadedList } from '@/navigation';
import { Col } from '@/ui/classic/Col';
import { Heading } from '@/ui/classic/Heading';
import { Row } from '@/ui/classic/Row';
import { SearchInput } from '@/ui/classic/SearchInput';
import { Card } from '@/ui/kit/Card';
import type { ListedPool } from '../records';
import { PoolFaq } from './PoolFaq';
import { PoolTable } from './PoolTable';

interface Props extends Pick<LoadedList, 'meta' | 'error' | 'onLoad'> {
  ammPools: ListedPool[];
  loading: boolean;
  sortOrder: 'asc' | 'desc';
  setSortOrder(order: 'asc' | 'desc'): void;
  searchText: string;
  setSearchText(text: string): void;
}

/** In ms: a search begins when somebody pauses. */
const PAUSE = 500;

export const PoolListView = memo(function PoolListView(props: Props) {
  const { ammPools, meta, loading, error, onLoad, sortOrder, setSortOrder, searchText, setSearchText } = props;
  const isRefreshing = useIsScreenRefreshing('AMM_POOL_SCREEN');
  const search = useDebounce(setSearchText, PAUSE);
  const filters = useMemo(() => ({ sortField: 'apr', sortOrder, searchText }), [sortOrder, searchText]);
  return (
    <View testID="amm-pools" style={styles.page}>
      <Card size="lg" style={styles.card}>
        <Row alignItems="center" verticalSpacing="sm">
          <Col xs={12} md={8}>
            <Heading tag="h1" styleTag="h4" bold noMarginBottom>
              {translate('all_pools')}
            </Heading>
          </Col>
          <Col xs={12} md={4}>
            <SearchInput sm testID="search-amm-pools" controlledValue={searchText} onChangeText={search} />
          </Col>
        </Row>
        <PoolTable
          {...{ ammPools, meta, error, filters, onLoad }}
          loading={loading && !isRefreshing}
          onAprSort={() => setSortOrder(sortOrder === 'desc' ? 'asc' : 'desc')}
        />
      </Card>
      <PoolFaq />
    </View>
  );
});

const styles = StyleSheet.create({ page: { gap: 4 }, card: { gap: 12 } });
