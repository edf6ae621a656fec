import { action } from '@/core/store/action';
import type { EkycDocumentEntry, RequiredDocument, VerifyPurpose } from '../records';
import type { AttachmentUpload, DocumentRequirements, SubmittedDocuments, SumsubToken, TakenSide } from './records';

const type = (name: string) => `vantorix/account/verify/ekyc/${name}`;

// An outside provider looks at the documents.

/** Passbase has the documents; the key says which. */
export const submitIdentifyKey = action<{
  identityAccessKey: string;
  verifyPurpose?: VerifyPurpose;
  saveIdentityAccessKeyCallback?: () => void;
  /** The exchange doesn't want it: sending it once more is no help. */
  onRefused?: () => void;
  /** On the way through the first steps of a newcomer, which go on at the front door. */
  isEncouragingKYCFlow?: boolean;
}>(type('SUBMIT_IDENTIFY_KEY'));
export const submitIdentifyKeyError = action<string>(type('SUBMIT_IDENTIFY_KEY_ERROR'));

export const increaseFailCount = action(type('INCREASE_FAIL_COUNT'));
export const increaseFailCountSuccess = action<number>(type('INCREASE_FAIL_COUNT_SUCCESS'));
export const fetchCurrentUserContinuousFailedCount = action(type('FETCH_CONTINUOUS_FAILED_COUNT'));
export const fetchCurrentUserContinuousFailedCountSuccess = action<number>(
  type('FETCH_CONTINUOUS_FAILED_COUNT_SUCCESS'),
);

/** Gives up on the provider; the server says how to go on. */
export const changeVerifyMethod = action(type('CHANGE_VERIFY_METHOD'));
export const changeVerifyMethodEnded = action(type('CHANGE_VERIFY_METHOD_ENDED'));

export const fetchAccessKeyForSumsub = action(type('FETCH_ACCESS_KEY_FOR_SUMSUB'));
export const saveSumsubAccessKeyResponse = action<SumsubToken>(type('SAVE_SUMSUB_ACCESS_KEY_RESPONSE'));
export const removeAccessKeyForSumsub = action(type('REMOVE_ACCESS_KEY_FOR_SUMSUB'));
/** Sumsub has the documents of this applicant. */
export const submitApplicantId = action<{
  applicantId: string;
  isEncouragingKYCFlow?: boolean;
  onRefused?: () => void;
}>(type('SUBMIT_APPLICANT_ID'));
export const submitApplicantIdSuccess = action(type('SUBMIT_APPLICANT_ID_SUCCESS'));
export const submitApplicantIdError = action<string>(type('SUBMIT_APPLICANT_ID_ERROR'));

// The app's own camera takes them.

export const fetchAvailableCountryCodes = action(type('FETCH_AVAILABLE_COUNTRY_CODES'));
export const setAvailableCountryCodes = action<string[]>(type('SET_AVAILABLE_COUNTRY_CODES'));
export const fetchDocumentRequirements = action<{ countryCode: string }>(type('FETCH_DOCUMENT_REQUIREMENTS'));
export const setDocumentRequirements = action<DocumentRequirements>(type('SET_DOCUMENT_REQUIREMENTS'));
/** The countries, or what one of them asks for, didn't come. */
export const requirementsMissed = action(type('REQUIREMENTS_MISSED'));
export const updateCountryCode = action<{ countryCode: string; callback?: () => void; onError?: () => void }>(
  type('UPDATE_COUNTRY_CODE'),
);

export const uploadAttachment = action<AttachmentUpload>(type('UPLOAD_ATTACHMENT'));
export const uploadAttachmentError = action<{ error: string }>(type('UPLOAD_ATTACHMENT_ERROR'));

export const uploadIdentity = action<TakenSide>(type('UPLOAD_IDENTITY'));
/** Sends the pictures of a face, in the order in which they were taken. */
export const uploadLiveness = action<{ uriLiveness: string[]; type: string; maxStep: number }>(type('UPLOAD_LIVENESS'));
/** What is typed instead of photographed; `documentType` is the value of its type. */
export const submitBvn = action<{ docInfo: Record<string, string>; documentType: string; stepType: string }>(
  type('SUBMIT_BVN'),
);
/** A side is to be taken again. */
export const recapturePhotoData = action<{ documentType: Pick<RequiredDocument, 'value'>; subStep: number }>(
  type('RECAPTURE_PHOTO_DATA'),
);
export const setDocuments = action<{ documents: EkycDocumentEntry[]; isReadyForNextStep?: boolean }>(
  type('SET_DOCUMENTS'),
);

/** Hands in what was collected. The callback hears the server's answer: only with `success` were they accepted. */
export const submitDocuments = action<{
  documents: EkycDocumentEntry[];
  callback?: (answer: SubmittedDocuments) => void;
  isFinalStep: boolean;
}>(type('SUBMIT_DOCUMENTS'));
export const uploadDocumentError = action<boolean>(type('UPLOAD_DOCUMENT_ERROR'));
