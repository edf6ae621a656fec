import type { UserDocument } from '../records';

/** A check by an outside service whose result is on its way. */
export interface LivenessVerification {
  /** "error": the service could not finish it. Anything else: it is still at work. */
  status: string;
  /** By this the support team finds it. */
  identity_access_key: string;
}

/** Null: no check is under way. */
export interface CurrentVerificationAnswer {
  verification: LivenessVerification | null;
}

export interface FailedCountAnswer {
  /** In a row. */
  continuous_failed_count: number;
}

export interface LivenessDetectionFeedback {
  /** 0: another reason than the ones that can be chosen. */
  score: number;
  feedbackContent: string;
  feedbackCategory: string;
}

/** A check that somebody goes on with on another device. Whoever has its link need not be signed in. */
export interface LivenessChallenge extends CurrentVerificationAnswer, FailedCountAnswer {
  user: { id: number; username: string };
  /** Only what it says about the face. */
  user_document: Pick<UserDocument, 'document_statuses' | 'document_reasons'>;
}
