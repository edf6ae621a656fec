import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { lookAtFile } from '@/core/file-upload/lookAtFile';
import type { TextKey } from '@/i18n/words';
import { pickFiles } from '@/platform/filePicker';
import type { PickedFile } from '@/platform/records';
import { submitDocument } from './actions';
import { selectDocumentUpload } from './slice';

/** The question about a document: the keys of its two answers, and the field that tells the servers which was given. */
export interface Confirmation {
  text: TextKey;
  otherText: TextKey;
  field: string;
}

export interface DocumentOptions {
  submitPath: string;
  /** None where a picture is just a picture. */
  confirmation?: Confirmation;
  /** Sent with every document. */
  formData: Record<string, string>;
  fileNameField: string;
  /** Told the server's answer. */
  onDocumentUploaded?(answer: unknown): void;
}

/** A picture that somebody chooses and explains, until the servers have it. What they did not take can be sent again. */
export function useDocument(options: DocumentOptions & { onSent(): void }) {
  const { submitPath, confirmation, formData, fileNameField, onDocumentUploaded, onSent } = options;
  const dispatch = useDispatch();
  const { submitting, error } = useSelector(selectDocumentUpload);
  const [file, setFile] = useState<PickedFile>();
  const [isConfirmed, setConfirmed] = useState<boolean>();
  // The error is that of the last document anywhere in the app.
  const [hasFailed, setFailed] = useState(false);
  const [progress, setProgress] = useState(0);
  /** Why the last chosen file can't be sent. What was there before stays. */
  const [fault, setFault] = useState<string>();

  /** The servers read a form in order: what the file belongs to stands before it. */
  const toForm = () => {
    const form = new FormData();
    for (const [field, value] of Object.entries(formData)) form.append(field, value);
    if (confirmation) form.append(confirmation.field, String(isConfirmed ?? false));
    if (file) form.append(fileNameField, file.part, file.name);
    return form;
  };
  const onDialogSubmitted = (isSent: boolean) => {
    setFailed(!isSent);
    if (!isSent) return;
    setFile(undefined);
    setConfirmed(undefined);
    onSent();
  };
  return {
    file,
    confirmation,
    isConfirmed,
    setConfirmed,
    isSending: submitting,
    progress,
    isComplete: file !== undefined && (!confirmation || isConfirmed !== undefined),
    problem: fault ?? (hasFailed && error),
    async choose() {
      const [chosen] = await pickFiles('images');
      if (!chosen) return;
      const look = await lookAtFile(chosen, { takes: ['image'] });
      setFault(look.fault);
      if (look.fault) return;
      setFile(chosen);
      setFailed(false);
    },
    send() {
      setProgress(0);
      setFault(undefined);
      const documentSubmitData = toForm();
      dispatch(
        submitDocument({
          submitPath,
          documentSubmitData,
          onProgress: setProgress,
          onDocumentUploaded,
          onDialogSubmitted,
        }),
      );
    },
  };
}
