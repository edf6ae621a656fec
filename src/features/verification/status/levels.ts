import { getServerEnvFromStore } from '@/core/env';
import { translate } from '@/i18n';
import { isKycEligibleStatus } from '../isKycEligibleStatus';
import { isUnfinished } from '../isUnfinished';
import type { UserVerificationFields } from '../records';

/** One thing that somebody can prove, and the level that it brings. */
export interface LevelItem {
  level: string;
  levelTitle: string;
  status: string;
  verifyFor: 'phone' | 'basic-documents' | 'documents' | 'bank' | 'long-time-trader' | 'peers';
  /** What can be done about it now, and on which page. */
  step?: { action: 'verify' | 'more_details'; page: string };
}

/** Everything that the user can prove, in the order of the levels. Not everybody is asked for basic documents. */
export function levelsOf(user: UserVerificationFields, bankStatus = 'empty'): LevelItem[] {
  const takesBasicDocuments = hasBasicDocuments(user);
  return [
    phoneVerification(user),
    ...(takesBasicDocuments ? [documentVerification(user, { isBasicDocument: true, takesBasicDocuments })] : []),
    documentVerification(user, { isBasicDocument: false, takesBasicDocuments }),
    bankVerificationStatus(user, bankStatus),
    {
      level: '4',
      levelTitle: translate('kyc_item_long_time_trader'),
      status: (user.level ?? 0) >= 4 ? 'verified' : 'unverified',
      verifyFor: 'long-time-trader',
    },
    {
      level: '5',
      levelTitle: translate('kyc_item_peers'),
      status: user.peer_certify_status ?? 'unverified',
      verifyFor: 'peers',
    },
  ];
}

/** Where documents are checked that aren't uploaded. */
function checkPage(user: UserVerificationFields) {
  if (user.using_liveness_detection) return 'root.verify_ldkyc';
  if (user.using_passbase_ekyc || user.using_sumsub_ekyc || user.using_vantorix_ekyc) return 'root.verify_ekyc';
}

/** Whoever uploads documents begins with a few of them, where the exchange has a level for that. */
function hasBasicDocuments(user: UserVerificationFields) {
  if (checkPage(user) || !getServerEnvFromStore('level_1b_enabled', false)) return false;
  // People who came before that level were asked for everything at once.
  return isKycEligibleStatus(user.basic_doc_status) || !isKycEligibleStatus(user.doc_status);
}

const phoneVerification = (user: UserVerificationFields): LevelItem => ({
  level: '1',
  levelTitle: translate('kyc_item_phone'),
  status: user.phone_number_status ?? 'empty',
  verifyFor: 'phone',
  step: user.phone_number_verified ? undefined : { action: 'verify', page: 'root.phoneVerification' },
});

interface Kind {
  isBasicDocument: boolean;
  takesBasicDocuments: boolean;
}

function documentVerification(user: UserVerificationFields, { isBasicDocument, takesBasicDocuments }: Kind): LevelItem {
  const { basic_doc_status: basicStatus, phone_number_verified: isPhoneVerified } = user;
  const status = (isBasicDocument ? basicStatus : user.doc_status) ?? 'empty';
  const isReached =
    isBasicDocument || !takesBasicDocuments || isKycEligibleStatus(basicStatus) || basicStatus === 'awaiting_review';
  const action = isPhoneVerified && isReached ? documentAction(status) : undefined;
  const uploads = isBasicDocument ? 'root.verifyBasicDocuments' : 'root.verifyAdvancedDocuments';
  return {
    level: isBasicDocument ? '1B' : '2',
    levelTitle: translate(!isBasicDocument && takesBasicDocuments ? 'kyc_item_full_documents' : 'kyc_item_documents'),
    status,
    verifyFor: isBasicDocument ? 'basic-documents' : 'documents',
    step: action && { action, page: checkPage(user) ?? uploads },
  };
}

/** What can be done about documents that stand so. */
function documentAction(status: string) {
  if (isKycEligibleStatus(status)) return;
  if (isUnfinished(status)) return 'verify';
  const isUnderReview = ['temporarily_verified', 'awaiting_review'].includes(status);
  if (isUnderReview && getServerEnvFromStore('show_estimated_doc_review_time', false)) return 'more_details';
}

/** The name on the account is compared with that on the documents: these come first. */
function bankVerificationStatus({ doc_status }: UserVerificationFields, status: string): LevelItem {
  // As long as nobody could say how it stands, it may be verified already.
  const isOpen = doc_status === 'verified' && !['verified', 'permanently_rejected', 'unknown'].includes(status);
  return {
    level: '3',
    levelTitle: translate('kyc_item_bank'),
    status,
    verifyFor: 'bank',
    step: isOpen
      ? { action: status === 'verifying' ? 'more_details' : 'verify', page: 'root.bankVerification' }
      : undefined,
  };
}

export const isProved = ({ status }: LevelItem) => status === 'verified' || status === 'peer_certified';
