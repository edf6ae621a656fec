import { defineSlice } from '@/core/store';
import type { EkycDocumentEntry } from '../records';
import {
  changeVerifyMethod,
  changeVerifyMethodEnded,
  fetchAccessKeyForSumsub,
  fetchAvailableCountryCodes,
  fetchCurrentUserContinuousFailedCountSuccess,
  fetchDocumentRequirements,
  increaseFailCountSuccess,
  recapturePhotoData,
  removeAccessKeyForSumsub,
  requirementsMissed,
  saveSumsubAccessKeyResponse,
  setAvailableCountryCodes,
  setDocumentRequirements,
  setDocuments,
  submitApplicantId,
  submitApplicantIdError,
  submitIdentifyKey,
  submitIdentifyKeyError,
  uploadAttachment,
  uploadAttachmentError,
  uploadDocumentError,
  uploadLiveness,
} from './actions';
import { withoutSide } from './collected';
import type { DocumentRequirements } from './records';

interface VerifyWithEKycState {
  /** Why the provider's key was not saved. */
  errorSubmitKey?: string;
  /** How often in a row the provider refused this user. */
  userContinuousFailedCount: number;
  changeVerifyMethodSubmiting: boolean;
  /** Opens Sumsub's page for this user, for a short time. */
  sumsubApiKey?: string;
  sumsubApiKeyError?: string;
  errorSubmitApplicantId?: string;
  /** What the own camera has collected and the server has not accepted yet. */
  documents: EkycDocumentEntry[];
  /** Every part of the document last changed is there. */
  isReadyForNextStep: boolean;
  documentRequirements: DocumentRequirements;
  /** The last pictures of a face, or the last documents, didn't get through. */
  documentUploadFailed: boolean;
  attachmentUploadError?: string;
  /** Absent until they have come. */
  availableCountryCodes?: string[];
  /** The countries, or what one of them asks for, didn't come. */
  requirementsMissing: boolean;
}

const initial: VerifyWithEKycState = {
  userContinuousFailedCount: 0,
  changeVerifyMethodSubmiting: false,
  documents: [],
  isReadyForNextStep: false,
  documentRequirements: { required_documents: [] },
  documentUploadFailed: false,
  requirementsMissing: false,
};

/** Proving who one is to an outside provider, or with the app's own camera. */
export const verifyWithEKyc = defineSlice({
  key: 'verifyWithEKyc',
  initial,
  on: on => {
    on(submitIdentifyKey, state => ({ ...state, errorSubmitKey: undefined }));
    on(submitIdentifyKeyError, (state, errorSubmitKey) => ({ ...state, errorSubmitKey }));
    on(
      [increaseFailCountSuccess, fetchCurrentUserContinuousFailedCountSuccess],
      (state, userContinuousFailedCount) => ({ ...state, userContinuousFailedCount }),
    );
    on(changeVerifyMethod, state => ({ ...state, changeVerifyMethodSubmiting: true }));
    on(changeVerifyMethodEnded, state => ({ ...state, changeVerifyMethodSubmiting: false }));

    on(fetchAccessKeyForSumsub, state => ({ ...state, sumsubApiKeyError: undefined }));
    on(saveSumsubAccessKeyResponse, (state, answer) =>
      answer.success
        ? { ...state, sumsubApiKey: answer.access_token }
        : { ...state, sumsubApiKeyError: answer.description },
    );
    on(removeAccessKeyForSumsub, state => ({ ...state, sumsubApiKey: undefined }));
    on(submitApplicantId, state => ({ ...state, errorSubmitApplicantId: undefined }));
    on(submitApplicantIdError, (state, errorSubmitApplicantId) => ({ ...state, errorSubmitApplicantId }));

    on(fetchAvailableCountryCodes, state => ({ ...state, requirementsMissing: false }));
    on(fetchDocumentRequirements, state => ({ ...state, requirementsMissing: false }));
    on(requirementsMissed, state => ({ ...state, requirementsMissing: true }));
    on(setAvailableCountryCodes, (state, availableCountryCodes) => ({ ...state, availableCountryCodes }));
    on(setDocumentRequirements, (state, documentRequirements) => ({ ...state, documentRequirements }));

    on(uploadAttachment, state => ({ ...state, attachmentUploadError: undefined }));
    on(uploadAttachmentError, (state, { error }) => ({ ...state, attachmentUploadError: error }));
    on(uploadLiveness, state => ({ ...state, documentUploadFailed: false }));
    on(uploadDocumentError, (state, documentUploadFailed) => ({ ...state, documentUploadFailed }));
    on(setDocuments, (state, { documents, isReadyForNextStep = false }) => ({
      ...state,
      documents,
      isReadyForNextStep,
    }));
    on(recapturePhotoData, (state, { documentType, subStep }) => ({
      ...state,
      documents: withoutSide(state.documents, documentType.value, subStep),
      isReadyForNextStep: false,
    }));
  },
  resetAtLogout: true,
});
