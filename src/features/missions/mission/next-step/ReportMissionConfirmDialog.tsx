/*
 * Lets the reader describe a problem and sends it as the 'report' command. The parent holds
 * whether the dialog is open, this component the text, so closing it and opening it again brings
 * the same words back.
 */
import { useEffect, useState } from 'react';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { TextareaInput } from '@/ui/classic/TextareaInput';
import { useMissionCommand } from '../useMissionCommand';
import type { DialogProps } from './dialogs';

/** Asks our support team to look at it. */
export function ReportMissionConfirmDialog({ mission, open, setOpen }: DialogProps) {
  const [reason, setReason] = useState('');
  const { send, loading, loaded } = useMissionCommand(mission, 'report');
  useEffect(() => {
    // `loaded` is true only when a report was under way and ended without an error; after a
    // refusal both dialog and text stay.
    if (!loaded) return;
    setOpen(false);
    setReason('');
  }, [loaded]);
  return (
    <ConfirmDialog
      isOpened={open}
      modalSize="md"
      title={translate('dialogConfirmation')}
      body={
        <TextareaInput
          autoFocus
          name="reason"
          value={reason}
          placeholder={translate('mission_report_reason')}
          setFieldValue={(_, text) => setReason(text)}
        />
      }
      confirmText={translate('button_confirm')}
      cancelText={translate('button_cancel')}
      loading={loading}
      onConfirm={() => send({ reason })}
      onClose={() => setOpen(false)}
    />
  );
}
