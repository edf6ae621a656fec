import type { DocumentType, KycDocument } from '../../records';

/** A picture or a video that the exchange has, but that isn't handed in yet. */
export interface TakenDocument {
  address: string;
  /** What was written or said in it. */
  instruction?: string;
}

export type TakenDocuments = Partial<Record<DocumentType, TakenDocument>>;

export interface DocumentsSubmission {
  documents: KycDocument[];
  /** Leads to one's levels afterwards; a page inside another flow stays. */
  redirectAfterSubmit?: boolean;
}

/** Told when the documents of the user are accepted. */
export interface StatusSubscription {
  onDocVerified(): void;
}
