import { translate } from '@/i18n';
import type { LozengeVariant } from '@/ui/base/props';
import { Lozenge } from '@/ui/classic/Lozenge';
import type { InvestmentStatus } from './records';

const variants: Record<InvestmentStatus, LozengeVariant> = {
  awaiting: 'warning-light',
  starting: 'info-light',
  started: 'success-light',
  stopped: 'gray-light',
  aborted: 'cancel-light',
  rejected: 'danger-light',
};

interface Props {
  status: InvestmentStatus;
  /** Asked to close, and not done with it yet. */
  isEnding: boolean;
}

/** How an investment stands, in a word or two. */
export const InvestmentStatusLabel = ({ status, isEnding }: Props) => {
  const isBeingSold = isEnding && status === 'started';
  return (
    <Lozenge testID="investment-status" variant={isBeingSold ? 'info-light' : variants[status]}>
      {translate(isBeingSold ? 'investment_status_ending' : `investment_status_${status}`)}
    </Lozenge>
  );
};
