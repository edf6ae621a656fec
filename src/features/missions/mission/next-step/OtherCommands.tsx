/*
 * Offers the report to both sides and cancelling to the tasker alone, each behind its own dialog.
 * Both dialogs stay mounted and share one state, so at most one of them is open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import type { Mission } from '../../records';
import { DialogWithReason } from './DialogWithReason';
import { CancelMissionConfirmDialog } from './dialogs';

/**
 * With `as const` the values keep their literal types, which they need when spread into Button.
 */
const quiet = { type: 'text', size: 'small', paddingHorizontal: '2x' } as const;

/** For when something goes wrong. */
export function OtherCommands({ mission, isTasker }: { mission: Mission; isTasker: boolean }) {
  const [opened, setOpened] = useState<'cancel' | 'report'>();
  // The dialogs call setOpen only with false, so the argument can be dropped.
  const close = () => setOpened(undefined);
  return (
    <View style={styles.commands}>
      <Button {...quiet} title={translate('mission_report')} onPress={() => setOpened('report')} />
      {isTasker && <Button {...quiet} title={translate('mission_cancel')} onPress={() => setOpened('cancel')} />}
      <DialogWithReason
        {...{ mission, setOpen: close, open: opened === 'report', command: 'report' }}
        title={translate('mission_report')}
        question={translate('mission_report_reason')}
      />
      <CancelMissionConfirmDialog mission={mission} open={opened === 'cancel'} setOpen={close} />
    </View>
  );
}

const styles = StyleSheet.create({
  commands: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginHorizontal: -8 },
});
