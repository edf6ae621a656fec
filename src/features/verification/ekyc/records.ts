import type { EkycAttachments, RequiredDocument, VerificationStatus, VerifyPurpose } from '../records';

/** What a page says in which somebody verifies. */
export interface EkycProps {
  onAccountVerified?(): void;
  verifyPurpose?: VerifyPurpose;
  /** On the way through the first steps of a newcomer, which go on at the front door. */
  isEncouragingKYCFlow?: boolean;
}

/** What a country asks to see. */
export interface DocumentRequirements {
  required_documents: RequiredDocument[];
}

/** A picture on its way to the server. */
export interface AttachmentUpload {
  /** Where it lies on this device. */
  uri: string;
  /** A kind of `EKYC_UPLOAD_TYPES`. */
  type: string;
  /** The file is sent as `<prefix>_<name>`. */
  name: string;
  prefix: string;
  /** Told where the server keeps it; not called when it didn't get there. */
  callback?: (sent: { url: string }) => void;
  /** Whatever else stands in the form. */
  [field: string]: unknown;
}

/** One side of an identity document, once its picture has arrived. */
export interface TakenSide {
  /** 1 is the front. */
  subStep: number;
  originalUrl: string;
  documentType: Pick<RequiredDocument, 'value'>;
  stepType: string;
  /** How many sides the document has. */
  maxStep: number;
}

export interface SubmittedDocuments {
  success: boolean;
  doc_status: VerificationStatus;
}

/** Whether the picture of a step is there; steps count from 1. */
export type IsTaken = (attachments: EkycAttachments, step: number) => boolean;

/** Opens Sumsub's page for this user, for a short time. */
export type SumsubToken = { success: true; access_token: string } | { success: false; description: string };
