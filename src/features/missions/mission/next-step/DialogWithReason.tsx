/*
 * Shows a confirm dialog with a text field and sends the text along with the command. The parent
 * decides whether it is open, while the text is kept here: it outlasts closing and a refused
 * request, and is emptied once the command got through. A reason of nothing but spaces leaves the
 * confirm button disabled.
 */
import { useEffect, useState } from 'react';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { TextareaInput } from '@/ui/classic/TextareaInput';
import { useMissionCommand } from '../useMissionCommand';
import type { DialogProps } from './dialogs';

interface Props extends DialogProps {
  command: 'report' | 'requestChanges';
  title: string;
  question: string;
}

/** Asks for what cannot be done without a word: a report, or changes. */
export function DialogWithReason({ mission, open, setOpen, command, title, question }: Props) {
  const [reason, setReason] = useState('');
  const { send, loading, loaded } = useMissionCommand(mission, command);
  useEffect(() => {
    // The effect also runs after the first render and when `loaded` falls back to false; neither
    // may close the dialog.
    if (!loaded) return;
    setOpen(false);
    setReason('');
  }, [loaded]);
  return (
    <ConfirmDialog
      isOpened={open}
      modalSize="md"
      title={title}
      body={
        <TextareaInput
          autoFocus
          name="reason"
          value={reason}
          placeholder={question}
          setFieldValue={(_, text) => setReason(text)}
        />
      }
      confirmText={translate('button_confirm')}
      cancelText={translate('button_cancel')}
      loading={loading}
      disableConfirmButton={!reason.trim()}
      onConfirm={() => send({ reason })}
      onClose={() => setOpen(false)}
    />
  );
}
