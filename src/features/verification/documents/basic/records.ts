import type { VerifyPurpose } from '../../records';

/** What the steps collect. An empty text is what isn't there yet. */
export interface BasicDocumentValues {
  proposed_country_code: string;
  id_type: string;
  /** Addresses of uploaded pictures. */
  id_document_url: string;
  face_document_url: string;
  pan_card_document_url: string;
  dob_proof_document_url: string;
  /** As they stand on the document. */
  first_name: string;
  last_name: string;
  /** 1990-12-31 */
  date_of_birth: string;
  id_number: string;
}

export interface DocumentSubmission extends Partial<BasicDocumentValues> {
  /** Called once the exchange has taken them. */
  uploadCallback?(): void;
  verifyPurpose?: VerifyPurpose;
  /** The page says itself that they have arrived. */
  dontShowNotice?: boolean;
}
