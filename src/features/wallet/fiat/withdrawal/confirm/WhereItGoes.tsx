import { translate } from '@/i18n';
import { Fact, Facts } from '@/ui/shared/Facts';
import type { WithdrawalDetails } from '../records';
import { AccountFacts } from './AccountFacts';

interface WhereItGoesProps {
  details: WithdrawalDetails;
  /** How long it usually takes, in words. */
  duration?: string;
}

export const WhereItGoes = ({ details, duration }: WhereItGoesProps) => (
  <Facts>
    <AccountFacts details={details} />
    {duration && <Fact label={translate('withdrawal_arrives')}>{duration}</Fact>}
  </Facts>
);
