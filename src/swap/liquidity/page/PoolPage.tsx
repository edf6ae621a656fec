import { StyleSheet, View } from 'react-native';
import type { PageProps } from '@/navigation';
import { isNativeApp } from '@/platform/target';
import { Container } from '@/ui/base/Container';
import { PoolListContainer } from '../pool-list';
import { groupOf } from './groups';
import { PoolTabs } from './PoolTabs';

/** The pools of the exchange: which there are, adding to one, and what one has in them. */
export function PoolPage({ match: { params } }: PageProps) {
  const group = groupOf(params);
  return (
    <Container>
      <View style={styles.page}>
        {(!isNativeApp || group === 'pool-list') && <PoolTabs group={group} />}
        {group === 'pool-list' && <PoolListContainer perPage={10} />}
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({ page: { gap: 16, paddingVertical: 16 } });
