import { action } from '@/core/store/action';
import type { UserDocumentAnswer, VerifyDocumentWizardState } from './records';

const type = (name: string) => `vantorix/account/verify/verify_document_wizard/${name}`;

/** A code that is to be written down has to last for `neededSeconds`; else it gives way to a new one. */
export const getUserDocument = action<{ neededSeconds?: number } | undefined>(type('GET_USER_DOCUMENT'));
export const getUserDocumentSuccess = action<UserDocumentAnswer & { isFinalStep: boolean }>(
  type('GET_USER_DOCUMENT_SUCCESS'),
);
export const getUserDocumentError = action<string>(type('GET_USER_DOCUMENT_ERROR'));
/** Replaces the whole slice: what the payload leaves out is gone. */
export const setUserDocument = action<VerifyDocumentWizardState>(type('SET_USER_DOCUMENT'));
