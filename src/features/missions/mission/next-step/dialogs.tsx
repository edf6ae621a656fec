/*
 * Makes the dialogs that ask before a mission is cancelled or completed. Confirming sends the
 * command through useMissionCommand, and the parent is told to close only when that has succeeded.
 */
import { useEffect } from 'react';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import type { Mission } from '../../records';
import { useMissionCommand } from '../useMissionCommand';

export interface DialogProps {
  mission: Mission;
  open: boolean;
  setOpen(open: boolean): void;
}

/** Asks before it is done. It stays until that is so, also after a failure. */
const questionBefore = (
  command: 'cancel' | 'complete',
  question: 'mission_cancel_confirmation' | 'confirm_mission_completion',
) =>
  function Dialog({ mission, open, setOpen }: DialogProps) {
    const { send, loading, loaded } = useMissionCommand(mission, command);
    useEffect(() => {
      // In a later render `loaded` is false again, which must not touch the parent's state.
      if (loaded) setOpen(false);
    }, [loaded]);
    return (
      <ConfirmDialog
        isOpened={open}
        modalSize="md"
        title={translate('dialogConfirmation')}
        body={translate(question)}
        isLoss={command === 'cancel'}
        loading={loading}
        onConfirm={() => send()}
        onClose={() => setOpen(false)}
      />
    );
  };

/**
 * Made once, outside of any render: a component made anew in each render would be mounted anew
 * each time.
 */
export const CancelMissionConfirmDialog = questionBefore('cancel', 'mission_cancel_confirmation');
export const CompleteMissionConfirmDialog = questionBefore('complete', 'confirm_mission_completion');
