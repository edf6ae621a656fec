import { action } from '@/core/store/action';
import type { DocumentType } from '../../records';
import type { DocumentsSubmission, StatusSubscription, TakenDocument } from './records';

const type = (name: string) => `vantorix/account/verify/verify-advanced-documents/${name}`;

export const submitDocuments = action<DocumentsSubmission>(type('SUBMIT_DOCUMENTS'));
export const submitDocumentsSuccess = action(type('SUBMIT_DOCUMENTS_SUCCESS'));
export const submitDocumentsError = action(type('SUBMIT_DOCUMENTS_ERROR'));

/** A picture or a video has reached the exchange. */
export const documentTaken = action<TakenDocument & { type: DocumentType }>(type('DOCUMENT_TAKEN'));

const basicType = (name: string) => `vantorix/account/verify/verify-basic-documents/${name}`;

export const subscribeUserDocStatusChanged = action<StatusSubscription>(basicType('SUBSCRIBE_USER_DOC_STATUS_CHANGED'));
/** Ends the subscription that it is given, so that a page on the way out doesn't end another one's; without one, all. */
export const unsubscribeUserDocStatusChanged = action<StatusSubscription | undefined>(
  basicType('UNSUBSCRIBE_USER_DOC_STATUS_CHANGED'),
);
