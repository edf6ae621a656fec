import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useStateGo } from '@/core/location';
import type { RootState } from '@/core/store';
import { beforeValue, translate } from '@/i18n';
import { TwoOverlappedIcons } from '@/ui/classic/TwoOverlappedIcons';
import { Button } from '@/ui/kit/Button';
import { Card } from '@/ui/kit/Card';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { LiquidityRemoveConfirmDialog, PositionStatus } from '../position';
import { removeAmmPosition } from './actions';
import { PositionBriefInfo } from './PositionBriefInfo';
import { liquidityHistory, selectListedPosition } from './slice';

/** One position; a press opens all that is known of it. */
export function LiquidityHistoryItem({ ammPositionId }: { ammPositionId: number }) {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  const position = useSelector((state: RootState) => selectListedPosition(state, ammPositionId));
  const isRemoving = useSelector(liquidityHistory.select).removing.includes(position?.ref ?? '');
  const [asks, setAsks] = useState(false);
  if (!position) return null;
  const { ref, pool_name, token0, token1, status } = position;
  return (
    <Card testID={`position-${ref}`} style={styles.card}>
      <Pressable
        role="link"
        onPress={() => stateGo({ type: 'root.ammPositionDetails', payload: { ref, mode: 'pool' } })}
        style={styles.head}
      >
        <TwoOverlappedIcons leftIcon={token0} rightIcon={token1} />
        <VText bold style={styles.name}>
          {pool_name}
        </VText>
        <View>
          <PositionStatus position={position} />
        </View>
        <Icon name="chevron-right" size={16} color="text500" />
      </Pressable>
      <PositionBriefInfo position={position} />
      {status === 'started' && (
        <>
          <Button
            type="light"
            size="small"
            loading={isRemoving}
            title={translate('amm_position_remove')}
            accessibilityLabel={`${beforeValue(translate('amm_position_remove'))}${pool_name}`}
            onPress={() => setAsks(true)}
          />
          <LiquidityRemoveConfirmDialog
            position={position}
            showModal={asks}
            setShowModal={setAsks}
            handleConfirm={() => void dispatch(removeAmmPosition(ref))}
          />
        </>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  name: { flex: 1 },
});
