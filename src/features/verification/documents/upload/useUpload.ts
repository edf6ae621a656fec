import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { UploadAnswer } from '@/core/file-upload/records';
import { translate } from '@/i18n';
import { forgetFile, pickFiles } from '@/platform/filePicker';
import type { PickedFile } from '@/platform/records';
import type { DocumentType } from '../../records';
import { clearError, uploadDocument } from './actions';
import { type Fault, faultOf } from './faultOf';
import { uploadDocumentSlice } from './slice';

export interface UploadOptions {
  type: DocumentType;
  media?: 'image' | 'video';
  path?: string;
  /** Sent with the file. */
  extraData?: Record<string, string>;
  /** Told the address under which the servers know the file; an empty one as soon as another file is chosen. */
  onChange(address: string, answer?: UploadAnswer): void;
  /** What was to be written or said counts no longer; a new one has to be asked for. */
  onInstructionExpired?(): void;
}

/** A file from the moment it is chosen until the servers have it. One that didn't arrive is kept and sent again. */
export function useUpload({
  type,
  media = 'image',
  path = '/api/v1/uploaded_documents',
  extraData = {},
  onChange,
  onInstructionExpired,
}: UploadOptions) {
  const dispatch = useDispatch();
  const { error, instructionExpired, percentage } = useSelector(uploadDocumentSlice.select);
  const [file, setFile] = useState<PickedFile>();
  const [fault, setFault] = useState<Fault>();
  // The store knows only the last document of the whole app.
  const [status, setStatus] = useState<'idle' | 'sending' | 'sent' | 'failed'>('idle');
  const hasFailed = status === 'failed';

  // Nobody else who uses this device finds the picture of a passport on it.
  useEffect(() => file && (() => forgetFile(file)), [file]);
  useEffect(() => {
    if (hasFailed && instructionExpired) onInstructionExpired?.();
  }, [hasFailed, instructionExpired]);

  const send = (chosen: PickedFile) => {
    const data = new FormData();
    // Servers read a form in order: what the file belongs to stands before it.
    for (const [key, value] of Object.entries(extraData)) data.append(key, value);
    data.append('attachment', chosen.part, chosen.name);
    setFault(undefined);
    setStatus('sending');
    dispatch(
      uploadDocument({
        path,
        data,
        type,
        onSuccess(answer) {
          setStatus('sent');
          onChange(answer.attachment_full_url ?? '', answer);
        },
        onError: () => setStatus('failed'),
      }),
    );
  };

  return {
    file,
    media,
    status,
    percentage,
    fault,
    error: hasFailed ? error : null,
    dismissError: () => void dispatch(clearError()),
    async choose(from: Parameters<typeof pickFiles>[0]) {
      let chosen: PickedFile | undefined;
      try {
        [chosen] = await pickFiles(from);
      } catch {
        // Mostly because the user doesn't allow it.
        return setFault({ text: translate(media === 'video' ? 'document_no_camera_video' : 'document_no_camera') });
      }
      if (!chosen) return;
      const found = await faultOf(chosen, media);
      setFault(found);
      if (found && !found.isOnlyDoubt) return forgetFile(chosen); // what was there before stays
      setFile(chosen);
      onChange('');
      setStatus('idle');
      if (!found) send(chosen);
    },
    /** The chosen file once more, or in spite of a doubt. */
    send: () => file && send(file),
  };
}
