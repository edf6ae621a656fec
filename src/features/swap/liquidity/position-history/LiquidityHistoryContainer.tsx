import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { useLiveList } from '@/navigation/location/useLiveList';
import { SegmentTab } from '@/ui/kit/SegmentTab';
import { useLivePools } from '../../live-market';
import {
  loadAmmPositions,
  type PositionTab,
  subscribeAmmPositionUpdates,
  unsubscribeAmmPositionUpdates,
} from './actions';
import { PositionList } from './PositionList';
import { liquidityHistory } from './slice';

const tabs: PositionTab[] = ['opening', 'closed'];

/** What the user has in the pools, live, and what they had there. */
export function LiquidityHistoryContainer({ perPage }: { perPage: number }) {
  const dispatch = useDispatch();
  useLivePools(); // whether a position earns depends on the price
  const [tabStatus, setTabStatus] = useState<PositionTab>('opening');
  const { loading, error, ammPositionInfo, tabStatus: loadedTab } = useSelector(liquidityHistory.select);
  const load = (parameters: { page?: number } = {}) =>
    void dispatch(loadAmmPositions({ ...parameters, tabStatus, perPage }));
  useLiveList({
    subscribe: subscribeAmmPositionUpdates,
    unsubscribe: unsubscribeAmmPositionUpdates,
    reload: load,
  });
  const isOwn = loadedTab === tabStatus;
  return (
    <View style={styles.list}>
      <SegmentTab
        size="small"
        tabs={[{ name: translate('amm_positions_open') }, { name: translate('amm_positions_closed') }]}
        currentTab={tabs.indexOf(tabStatus)}
        onChangeTab={index => setTabStatus(tabs[index] ?? 'opening')}
      />
      <PositionList
        filters={{ tabStatus }}
        ammPositionIds={isOwn ? ammPositionInfo.ammPositionIds : []}
        meta={ammPositionInfo.meta}
        loading={!isOwn || loading}
        error={error}
        onLoad={load}
      />
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: 12 } });
