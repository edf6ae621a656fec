import { isInReview } from '@/features/verification/isInReview';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { Fact } from '@/ui/shared/Facts';
import { classColors, type StatusClass } from './statusClass';

interface StatusProps {
  label: string;
  /** As the server says it. */
  status?: string;
  statusClass: StatusClass;
}

/** What people read for the server's words; whatever isn't named here has not been verified. */
export function wordsFor(status = '') {
  if (status === 'verified') return translate('trader_verified');
  if (status === 'temporarily_verified') return translate('status_temporarily_verified');
  if (isInReview(status)) return translate('trader_in_review');
  if (status === 'rejected') return translate('trader_rejected');
  if (status === 'peer_certified') return translate('trader_vouched_for');
  if (status === 'peer_uncertified') return translate('trader_not_vouched_for');
  return translate('trader_not_verified');
}

/** One thing that a trader has proved, or not. */
export const Status = ({ label, status, statusClass }: StatusProps) => (
  <Fact label={label}>
    <VText bold color={classColors[statusClass]} testID={`status-${statusClass}`}>
      {wordsFor(status)}
    </VText>
  </Fact>
);
