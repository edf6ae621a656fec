import { defineSlice, type RootState } from '@/core/store';
import { submitDocument, submitDocumentError, submitDocumentSuccess } from './actions';

interface UploadState {
  submitting: boolean;
  /** Why the last document was not taken. */
  error?: string | null;
}

/** The document on its way. There is one at a time: meanwhile every place to send one is closed. */
export const uploadDocumentWithPreview = defineSlice({
  key: 'uploadDocumentWithPreview',
  initial: { submitting: false, error: null } as UploadState,
  on: on => {
    on(submitDocument, () => ({ submitting: true, error: null }));
    on(submitDocumentSuccess, () => ({ submitting: false, error: null }));
    on(submitDocumentError, (_, { error }) => ({ submitting: false, error: error.message }));
  },
  resetAtLogout: true,
});

export const selectDocumentUpload = (state: RootState) => uploadDocumentWithPreview.select(state);
