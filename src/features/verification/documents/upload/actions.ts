/*
 * The actions by which an upload is started and its course told. uploadDocument carries the
 * request along with its callbacks; the routine answers it with success or error and sends
 * increasePercentage in between, and the slice turns all of them into state.
 */
import type { UploadAnswer } from '@/core/file-upload/records';
import { action } from '@/core/store/action';
import type { DocumentType } from '../../records';

const type = (name: string) => `vantorix/shared/${name}`;

/**
 * Holds functions and a FormData, so it can't be written out as plain data and played back later.
 */
interface DocumentUpload {
  path: string;
  /** The file and whatever goes with it. */
  data: FormData;
  type: DocumentType;
  onSuccess?(answer: UploadAnswer): void;
  onError?(error: unknown): void;
  /** Comes last, whatever came of it. */
  onCompleted?(): void;
}

export const uploadDocument = action<DocumentUpload>(type('UPLOAD_DOCUMENT'));
export const uploadDocumentSuccess = action(type('UPLOAD_DOCUMENT_SUCCESS'));
/**
 * The message is ready to be shown; instructionExpired says whether the instruction has to be
 * asked for anew.
 */
export const uploadDocumentError = action<{ errorMessage: string; instructionExpired: boolean }>(
  type('UPLOAD_DOCUMENT_ERROR'),
);
export const increasePercentage = action(type('INCREASE_PERCENTAGE'));
export const clearError = action(type('CLEAR_ERROR'));
