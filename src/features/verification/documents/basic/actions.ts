import { action } from '@/core/store/action';
import type { BasicDocumentValues, DocumentSubmission } from './records';

const type = (name: string) => `vantorix/account/verify/verify-basic-documents/${name}`;

export const submitDocuments = action<DocumentSubmission>(type('SUBMIT_DOCUMENTS'));
export const submitDocumentsSuccess = action(type('SUBMIT_DOCUMENTS_SUCCESS'));
export const submitDocumentsError = action(type('SUBMIT_DOCUMENTS_ERROR'));

interface Subscription {
  onBasicDocVerified(): void;
}
export const subscribeUserBasicDocStatusVerified = action<Subscription>(
  type('SUBSCRIBE_USER_BASIC_DOC_STATUS_VERIFIED'),
);
/** Ends the subscription that it is given, so that a page on the way out doesn't end another one's; without one, all. */
export const unsubscribeUserBasicDocStatusVerified = action<Subscription | undefined>(
  type('UNSUBSCRIBE_USER_BASIC_DOC_STATUS_VERIFIED'),
);

/** Something was typed, chosen or uploaded. */
export const flowValuesChanged = action<Partial<BasicDocumentValues>>(type('FLOW_VALUES_CHANGED'));
/** The exchange has taken what was collected so far. */
export const flowValuesSent = action(type('FLOW_VALUES_SENT'));
/** Nobody needs them any more. */
export const forgetFlowValues = action(type('FORGET_FLOW_VALUES'));
