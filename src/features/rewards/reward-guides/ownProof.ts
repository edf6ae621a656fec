import type { CurrentUserRecord } from '@/core/session/records';
import { isInReview } from '@/features/verification/isInReview';
import { isRefusedForGood } from '@/features/verification/isRefusedForGood';
import { translate } from '@/i18n';
import { isKycLevel2Required, type KycLevel } from './currentStep';

type Asked = 'phone' | 'documents' | 'patience' | 'nothing';

/** What a reward still asks of somebody. Documents that are handed in lack only our answer, or a phone number. */
function askedOf(kycLevel: KycLevel, user?: CurrentUserRecord): Asked {
  if (!isKycLevel2Required(kycLevel)) return 'phone';
  if (isRefusedForGood(user)) return 'nothing';
  const { doc_status: status, phone_number_verified: hasPhone } = user ?? {};
  if (status !== 'verified' && !isInReview(status)) return 'documents';
  return hasPhone ? 'patience' : 'phone';
}

const texts = {
  phone: ['verify_your_phone_number', 'please_verify_phone'],
  documents: ['verify_your_document', 'please_verify_document'],
  patience: ['verify_your_document', 'reward_documents_in_review'],
  nothing: ['verify_your_document', 'reward_documents_refused'],
} as const;

/** The step by which somebody proves who they are, as it stands for them. */
export function ownProof(kycLevel: KycLevel, user?: CurrentUserRecord) {
  const asked = askedOf(kycLevel, user);
  const [title, todo] = texts[asked];
  return { asked, title: translate(title), todo: translate(todo) };
}
