import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import type { Mission } from '../../records';
import { useMissionCommand } from '../useMissionCommand';
import { CompleteMissionConfirmDialog } from './dialogs';

/** The work was handed in: it is paid, or something is missing. */
export function RequesterCommands({ mission }: { mission: Mission }) {
  const changes = useMissionCommand(mission, 'requestChanges');
  const [isCompleting, setCompleting] = useState(false);
  if (mission.status !== 'reviewing') return null;
  return (
    <View style={styles.commands}>
      <Button
        type="light"
        title={translate('mission_request_changes')}
        loading={changes.loading}
        onPress={() => changes.send()}
        style={styles.command}
      />
      <Button title={translate('mission_complete')} onPress={() => setCompleting(true)} style={styles.command} />
      <CompleteMissionConfirmDialog mission={mission} open={isCompleting} setOpen={setCompleting} />
    </View>
  );
}

const styles = StyleSheet.create({ commands: { flexDirection: 'row', gap: 12 }, command: { flex: 1 } });
