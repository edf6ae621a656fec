import type { CurrentUserRecord } from '@/core/session/records';

/** How a check of somebody's papers stands: for all of them, or for one. */
export type VerificationStatus =
  | 'empty'
  | 'not_uploaded'
  /** Begun, but something is still missing. */
  | 'uploading'
  | 'awaiting_review'
  | 'verifying'
  | 'pending'
  | 'verified'
  /** Good for the time being; where checks may take days, people trade meanwhile. */
  | 'temporarily_verified'
  /** Refused with a reason; another try is welcome. */
  | 'rejected'
  | 'permanently_rejected'
  | 'unverified'
  | 'peer_certify_pending'
  | 'peer_certified'
  | 'peer_uncertified';

/** What of the signed-in user says who they have proved to be, and how they prove it. */
export type UserVerificationFields = Pick<
  CurrentUserRecord,
  | 'level'
  | 'doc_status'
  | 'basic_doc_status'
  | 'doc_country'
  | 'phone_number_status'
  | 'phone_number_verified'
  | 'peer_certify_status'
  | 'using_passbase_ekyc'
  | 'using_sumsub_ekyc'
  | 'using_vantorix_ekyc'
  | 'using_liveness_detection'
  | 'verify_source'
>;

/** Why a check stands inside another page. */
export type VerifyPurpose = 'pre_user_wallet' | 'create_trade';

export type DocumentType =
  | 'id'
  | 'face'
  | 'pan_card'
  | 'liveness_detection_face'
  | 'dob_proof'
  | 'id_over_paper'
  | 'front_voter_id'
  | 'back_voter_id'
  | 'man_hold_id_video';

/** The kinds of identity document that people can choose. A slip with the Nigerian number says no date of birth. */
export type IdType = 'passport' | 'national_id' | 'driving_license' | 'nin_slip';

export type DocumentStatuses = Partial<Record<DocumentType, VerificationStatus>>;

/** GET `/api/v1/users/document` answers it as `user_document`. */
export interface UserDocument {
  /** Names every document that is asked for; what isn't here is done. */
  document_statuses?: DocumentStatuses;
  /** Why a document was refused, in the reviewer's words. */
  document_reasons?: Partial<Record<DocumentType, string>>;
  required_basic_documents?: DocumentType[];
  /** What is still to be handed in. */
  required_document_specification?: (RequestedDocument | null)[] | null;
  /** Refused too badly: nothing more is taken. */
  will_be_banned_soon?: boolean;
  doc_status?: VerificationStatus;
  documents?: { document_type: DocumentType; status: VerificationStatus }[];
}

interface RequestedDocument {
  document_type: DocumentType;
  /** What has to be written beside the document, or said in the video. */
  random_instruction?: string;
  expired_at_timestamp?: number;
}

/** Where a document comes from: chosen on the device, or taken by the app's own camera. */
export const DOCUMENT_SOURCES_MAP = { UPLOAD: 'upload', CAPTURE: 'capture' } as const;
type DocumentSource = (typeof DOCUMENT_SOURCES_MAP)[keyof typeof DOCUMENT_SOURCES_MAP];

/** One document as it is handed in for level 2. */
export interface KycDocument {
  document_type: DocumentType;
  source: DocumentSource;
  remote_image_url?: string;
  remote_video_url?: string;
  random_instruction?: string;
}

/** One document from the app's own camera, with what was typed instead of photographed. */
export interface EkycDocumentEntry {
  /** The step that it belongs to: "id" or "liveness_detection_face". */
  type: string;
  /** Which document: "national_id", "bvn". */
  value: string;
  attachments?: EkycAttachments;
  docInfo?: Record<string, string>;
}

/** Sides of a document by `id_1`, `id_2`; of a face the last picture, and those before it. */
export interface EkycAttachments {
  [side: `id_${number}`]: { originalUrl: string; croppedUrl?: string };
  liveness?: { photoUrl: string; frameUrls: string[] };
}

/** A document that the own camera can ask for in a country. */
export interface RequiredDocument {
  value: string;
  label: string;
  /** 0 for what is typed. */
  sides?: number;
  meta?: { fields?: RequiredField[] };
}

export interface RequiredField {
  key: string;
  label: string;
  validation_regexes?: { regex: string; error_message: string }[];
}
