import { useState } from 'react';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { pickFiles } from '@/platform/filePicker';
import type { PickedFile } from '@/platform/records';

/** The question about a document: the keys of its two answers, and the field that tells the servers which was given. */
export interface Confirmation {
  text: string;
  otherText: string;
  field: string;
}

export interface DocumentOptions {
  confirmation: Confirmation;
  /** Sent with every document. */
  formData: Record<string, string>;
  fileNameField: string;
}

/** A picture that somebody chooses, and what they say that it is. */
export function useDocument({ confirmation, formData, fileNameField }: DocumentOptions) {
  const [file, setFile] = useState<PickedFile>();
  const [isConfirmed, setConfirmed] = useState<boolean>();
  const megabytes = useServerEnv('image_file_upload_size_limit_in_mb', 10);
  const isTooLarge = file !== undefined && file.size > megabytes * 1024 * 1024;
  return {
    file,
    isConfirmed,
    setConfirmed,
    problem: isTooLarge ? translate('picture_too_large', { megabytes }) : undefined,
    isComplete: file !== undefined && isConfirmed !== undefined && !isTooLarge,
    async choose() {
      const [chosen] = await pickFiles('images');
      if (chosen) setFile(chosen);
    },
    reset() {
      setFile(undefined);
      setConfirmed(undefined);
    },
    /** What the servers are sent. They read a form in order: what the file belongs to stands before it. */
    toForm() {
      const form = new FormData();
      for (const [field, value] of Object.entries(formData)) form.append(field, value);
      form.append(confirmation.field, String(isConfirmed ?? false));
      if (file) form.append(fileNameField, file.part, file.name);
      return form;
    },
  };
}
