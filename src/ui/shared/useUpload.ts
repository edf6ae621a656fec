import { useState } from 'react';
import { uploadNewFile } from '@/core/file-upload/actions';
import { lookAtFile } from '@/core/file-upload/lookAtFile';
import type { UploadAnswer } from '@/core/file-upload/records';
import { failureOf } from '@/core/http/failureOf';
import { dispatchAction } from '@/core/store/current';
import { translate } from '@/i18n/translate';
import { kindsOf, type Media } from '@/platform/fileKinds';
import { pickFiles } from '@/platform/filePicker';

export interface UploadOptions {
  path?: string;
  /** Further fields of the form. */
  extraData?: Record<string, string>;
  /** The form's field that holds the file; `name` is another word for it. */
  fileNameField?: string;
  name?: string;
  type?: 'image' | 'video' | 'document';
  /** What a document can be. */
  takes?: readonly Media[];
  /** The most that a file may weigh, where that is less than elsewhere. */
  megabytes?: number;
  /** Its form had better wait while a file is on its way, and until one that wasn't taken is replaced or removed. */
  onStanding?(standing: Standing): void;
  onUploadSuccess?(answer: UploadAnswer): void;
}

export type Standing = 'sending' | 'refused' | 'done';

const SOURCES = { image: 'images', video: 'videos', document: 'documents' } as const;

/** The file that the form has, or that is on its way. */
interface Shown {
  name: string;
  /** Where it can be seen. */
  address: string;
}

/** Lets the user choose a file, looks at it, and takes it to the server. */
export function useUpload({
  path = '/api/v1/files',
  extraData = {},
  name = 'attachment',
  fileNameField = name,
  type = 'image',
  takes = type === 'video' ? ['video'] : ['image'],
  megabytes,
  onStanding,
  onUploadSuccess,
}: UploadOptions) {
  const [sent, setSent] = useState<Shown>();
  const [leaving, setLeaving] = useState<Shown>();
  const [fault, setFault] = useState<string>();
  const [progress, setProgress] = useState(0);
  const refuse = (why: string) => {
    setFault(why);
    onStanding?.('refused');
  };

  const choose = async () => {
    const [file] = await pickFiles(SOURCES[type], { types: kindsOf(takes).map(kind => kind.type) });
    if (!file) return;
    const { fault: found } = await lookAtFile(file, { takes, megabytes });
    if (found) return refuse(found);
    const data = new FormData();
    // Servers read a form in order: what the file belongs to stands before it.
    for (const [key, value] of Object.entries(extraData)) data.append(key, value);
    data.append(fileNameField, file.part, file.name);
    const { name, address } = file;
    setFault(undefined);
    setLeaving({ name, address });
    setProgress(0);
    onStanding?.('sending');
    dispatchAction(
      uploadNewFile({
        path,
        data,
        onProgress: setProgress,
        onSuccess: answer => {
          setSent({ name: answer.filename ?? name, address });
          onStanding?.('done');
          onUploadSuccess?.(answer);
        },
        onError: error => {
          const { status, message } = failureOf(error);
          refuse(status === 422 ? message : translate('ui_upload_failed'));
        },
        onCompleted: () => setLeaving(undefined),
      }),
    );
  };
  const forget = () => {
    setSent(undefined);
    setFault(undefined);
    onStanding?.('done');
  };
  return {
    sent,
    leaving,
    /** Why the last one wasn't taken. What was there before stays. */
    fault,
    progress,
    choose,
    forget,
  };
}
