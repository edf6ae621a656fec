import type { DocumentStatuses, UserDocument } from '../../records';

export interface UserDocumentAnswer {
  user_document: UserDocument;
}

/** What the exchange knows of somebody's documents; null until it was asked. */
export interface VerifyDocumentWizardState {
  userDocument: UserDocument | null;
  requiredBasicDocuments: UserDocument['required_basic_documents'] | null;
  documentStatuses: DocumentStatuses | null;
  documentStatusExplanations: UserDocument['document_reasons'] | null;
  /** Nothing is left to be handed in. */
  isFinalStep: boolean;
  documentSpecification: UserDocument['required_document_specification'];
  loading: boolean;
  error: boolean;
  updatingInfo: boolean;
  updatingError: boolean;
  verificationPosition: unknown;
}
