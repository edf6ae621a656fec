import { translate } from '@/i18n';
import { AlertSection } from '@/ui/kit/AlertSection';
import type { FixedLoan } from './records';

/** What became of a loan, for who has it open at that moment. */
export const LoanEnd = ({ status }: { status: Exclude<FixedLoan['status'], 'active'> }) => (
  <AlertSection
    type={status === 'repaid' ? 'info' : 'warning'}
    hideCloseBtn
    content={translate(`fixed_lending_${status}`)}
  />
);
