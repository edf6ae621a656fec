import { action } from '@/core/store/action';

export interface DocumentSubmission {
  submitPath: string;
  /** The document and what belongs to it. */
  documentSubmitData: FormData;
  /** Told the share that has left, from 0 to 1, where the device knows it. */
  onProgress?(share: number): void;
  /** Told what the server answers. */
  onDocumentUploaded?(answer: unknown): void;
  /** Told whether the document was taken. */
  onDialogSubmitted?(isSent: boolean): void;
}

export const submitDocument = action<DocumentSubmission>('vantorix/shared/SUBMIT_DOCUMENT');
export const submitDocumentSuccess = action('vantorix/shared/SUBMIT_DOCUMENT_SUCCESS');
export const submitDocumentError = action<{ error: { message?: string } }>('vantorix/shared/SUBMIT_DOCUMENT_ERROR');
