import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { PageHead } from '@/navigation/location/PageHead';
import { isNativeApp } from '@/platform/target';
import { Container } from '@/ui/base/Container';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { PoolListContainer } from '../pool-list';
import { AmmPositionCreate } from '../position-create';
import { groupOf, PER_PAGE } from './groups';
import { MyPositions } from './MyPositions';
import { groupNames, PoolTabs } from './PoolTabs';

/** The pools of the exchange: which there are, adding to one, and what one has in them. */
export function PoolPage({ match: { params } }: PageProps) {
  const group = groupOf(params);
  // A form and its results stand in the middle, the list needs the whole width.
  const Place = group === 'pool-list' ? Container : ContainerCompact;
  return (
    <Place>
      <PageHead title={translate(groupNames[group])} />
      <View style={styles.page}>
        {/* On the phone each of them lies on the list, with a way back. */}
        {(!isNativeApp || group === 'pool-list') && <PoolTabs group={group} />}
        {group === 'pool-list' && <PoolListContainer perPage={PER_PAGE} />}
        {group === 'amm-position-create' && <AmmPositionCreate />}
        {group === 'amm-position-history' && <MyPositions perPage={PER_PAGE} />}
      </View>
    </Place>
  );
}

const styles = StyleSheet.create({ page: { gap: 16, paddingBottom: 16 } });
