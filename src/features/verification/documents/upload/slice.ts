import { defineSlice } from '@/core/store';
import { clearError, increasePercentage, uploadDocument, uploadDocumentError, uploadDocumentSuccess } from './actions';

interface UploadDocumentState {
  uploading: boolean;
  /** Why the last document didn't arrive. */
  error: string | null;
  /** It came too late for what was written on it, or said in it: both have to be made anew. */
  instructionExpired: boolean;
  /** Moves while a document is on its way; it is not measured. */
  percentage: number;
}

const initial: UploadDocumentState = { uploading: false, error: null, instructionExpired: false, percentage: 0 };

/** The document on its way. */
export const uploadDocumentSlice = defineSlice({
  key: 'uploadDocument',
  initial,
  on: on => {
    on(uploadDocument, () => ({ ...initial, uploading: true }));
    on(uploadDocumentSuccess, () => ({ ...initial, percentage: 100 }));
    on(uploadDocumentError, (_, { errorMessage, instructionExpired }) => ({
      ...initial,
      error: errorMessage,
      instructionExpired,
    }));
    on(increasePercentage, state => ({ ...state, percentage: Math.min(state.percentage + 10, 100) }));
    on(clearError, state => ({ ...state, error: null }));
  },
  resetAtLogout: true,
});
