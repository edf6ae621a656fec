import type { EkycDocumentEntry } from '../records';

/** The documents with this one in place of what was known of it. Each stands there once. */
export function withEntry(documents: EkycDocumentEntry[], entry: EkycDocumentEntry): EkycDocumentEntry[] {
  const isKnown = documents.some(({ value }) => value === entry.value);
  if (!isKnown) return [...documents, entry];
  return documents.map(old =>
    old.value === entry.value
      ? { ...old, ...entry, ...(entry.attachments && { attachments: { ...old.attachments, ...entry.attachments } }) }
      : old,
  );
}

/** The documents without the picture of one side, which is to be taken again. */
export const withoutSide = (documents: EkycDocumentEntry[], value: string, side: number): EkycDocumentEntry[] =>
  documents.map(entry =>
    entry.value === value
      ? { ...entry, attachments: { ...entry.attachments, [`id_${side}`]: { originalUrl: '', croppedUrl: '' } } }
      : entry,
  );
