import { defineSlice } from '@/core/store';
import { getUserDocument, getUserDocumentError, getUserDocumentSuccess, setUserDocument } from './actions';
import type { VerifyDocumentWizardState } from './records';

const initial: VerifyDocumentWizardState = {
  userDocument: null,
  requiredBasicDocuments: null,
  documentStatuses: null,
  documentStatusExplanations: null,
  isFinalStep: false,
  documentSpecification: null,
  loading: false,
  error: false,
  updatingInfo: false,
  updatingError: false,
  verificationPosition: null,
};

/** The user's documents, for every page on which some are handed in. What was known stays while it is asked anew. */
export const verifyDocumentWizard = defineSlice({
  key: 'verifyDocumentWizard',
  initial,
  on: on => {
    on(getUserDocument, state => ({ ...state, loading: true, error: false }));
    on(getUserDocumentSuccess, (state, { user_document, isFinalStep }) => ({
      ...state,
      userDocument: user_document,
      requiredBasicDocuments: user_document.required_basic_documents ?? null,
      documentStatuses: user_document.document_statuses ?? null,
      documentStatusExplanations: user_document.document_reasons ?? null,
      isFinalStep,
      documentSpecification: user_document.required_document_specification ?? null,
      loading: false,
      error: false,
    }));
    on(getUserDocumentError, state => ({ ...state, loading: false, error: true }));
    on(setUserDocument, (_, state) => ({ ...state }));
  },
  resetAtLogout: true,
});
