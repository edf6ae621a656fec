import { defineSlice } from '@/core/store';
import { documentTaken, submitDocuments, submitDocumentsError, submitDocumentsSuccess } from './actions';
import type { TakenDocuments } from './records';

/** What was taken survives the way to another page and back. It is never written to the device, and forgotten once sent. */
export const verifyAdvancedDocumentsReducer = defineSlice({
  key: 'verifyAdvancedDocumentsReducer',
  initial: { submitting: false, taken: {} as TakenDocuments },
  on: on => {
    on(documentTaken, (state, { type, ...document }) => ({ ...state, taken: { ...state.taken, [type]: document } }));
    on(submitDocuments, state => ({ ...state, submitting: true }));
    on(submitDocumentsSuccess, () => ({ submitting: false, taken: {} }));
    on(submitDocumentsError, state => ({ ...state, submitting: false }));
  },
  resetAtLogout: true,
});
