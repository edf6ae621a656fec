/*
 * Offers three buttons that raise the same callbacks as Sumsub's page would, so a test can name an
 * applicant, submit it or let the session run out.
 */
import { translate } from '@/i18n';
import { VButton } from '@/ui/classic/VButton';
import type { SumsubEvents } from './SumsubComponentHost';

/**
 * Read at the press and not at render, so a test may set the id late. Without one, a later submit
 * hands in nothing.
 */
const page = globalThis as { mockSumsubApplicantId?: string };

/** In test builds these stand for Sumsub's page. */
export function SumsubTestButtons({ onSubmitted, onError, onGoBack }: SumsubEvents) {
  const expire = () => {
    onError({ error: translate('sumsub_access_token_is_expired'), isExpiredSession: true });
    onGoBack();
  };
  return (
    <>
      <VButton
        variant="primary"
        testID="set-applicant-id"
        onClick={() => onSubmitted('idCheck.onApplicantLoaded', { applicantId: page.mockSumsubApplicantId })}
      >
        Set Applicant ID
      </VButton>
      <VButton variant="primary" testID="submit-applicant" onClick={() => onSubmitted('idCheck.onApplicantSubmitted')}>
        Submit Applicant
      </VButton>
      <VButton variant="primary" testID="raise-sumsub-timeout" onClick={expire}>
        Raise Sumsub Timeout
      </VButton>
    </>
  );
}
