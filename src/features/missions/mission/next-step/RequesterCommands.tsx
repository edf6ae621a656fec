import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import type { Mission } from '../../records';
import { DialogWithReason } from './DialogWithReason';
import { CompleteMissionConfirmDialog } from './dialogs';

/** Work that is handed in again is asked about anew: no dialog of the last time comes back with it. */
export const RequesterCommands = ({ mission }: { mission: Mission }) =>
  mission.status === 'reviewing' ? <Decision mission={mission} /> : null;

/** The work was handed in: it is paid, or something is missing. */
function Decision({ mission }: { mission: Mission }) {
  const [opened, setOpened] = useState<'changes' | 'complete'>();
  const close = () => setOpened(undefined);
  return (
    <View style={styles.commands}>
      <Button
        type="light"
        title={translate('mission_request_changes')}
        onPress={() => setOpened('changes')}
        style={styles.command}
      />
      <Button title={translate('mission_complete')} onPress={() => setOpened('complete')} style={styles.command} />
      <DialogWithReason
        {...{ mission, setOpen: close, open: opened === 'changes', command: 'requestChanges' }}
        title={translate('mission_request_changes')}
        question={translate('mission_changes_which')}
      />
      <CompleteMissionConfirmDialog mission={mission} open={opened === 'complete'} setOpen={close} />
    </View>
  );
}

const styles = StyleSheet.create({ commands: { flexDirection: 'row', gap: 12 }, command: { flex: 1 } });
