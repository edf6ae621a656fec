/*
 * Offers the two actions on a position and puts a confirmation before each. A button only opens
 * its dialog; the action runs when the dialog is confirmed. The marks on the position then show
 * the work until it is done.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { LiquidityHarvestConfirmDialog, LiquidityRemoveConfirmDialog } from '../position';
import type { OpenPosition } from './slice';

interface Props {
  position: OpenPosition;
  remove(): void;
  harvest(): void;
}

/** What its owner can do while a position earns: collect the fees, or take everything out. */
export function PositionSteps({ position, remove, harvest }: Props) {
  // One value for both dialogs, so at most one is open; undefined means none.
  const [asks, setAsks] = useState<'remove' | 'harvest'>();
  // Each mark turns its own button to loading and disables the other, so the two actions don't
  // overlap.
  const { harvesting, removing, fee0, fee1 } = position;
  // Fees in either coin are enough. They are converted before the comparison, so '0' counts as
  // nothing earned.
  const hasEarned = Number(fee0) > 0 || Number(fee1) > 0;
  const dialog = (question: 'remove' | 'harvest') => ({
    position,
    showModal: asks === question,
    setShowModal: (isShown: boolean) => setAsks(isShown ? question : undefined),
  });
  return (
    <View style={styles.steps}>
      <View style={styles.step}>
        <Button
          fullWidth
          type="light"
          title={translate('amm_position_remove')}
          loading={removing}
          disabled={harvesting}
          onPress={() => setAsks('remove')}
        />
      </View>
      <View style={styles.step}>
        <Button
          fullWidth
          title={translate('amm_position_harvest')}
          loading={harvesting}
          disabled={removing || !hasEarned}
          onPress={() => setAsks('harvest')}
        />
      </View>
      <LiquidityRemoveConfirmDialog {...dialog('remove')} handleConfirm={remove} />
      <LiquidityHarvestConfirmDialog {...dialog('harvest')} handleConfirm={harvest} />
    </View>
  );
}

const styles = StyleSheet.create({ steps: { flexDirection: 'row', gap: 12 }, step: { flex: 1 } });
