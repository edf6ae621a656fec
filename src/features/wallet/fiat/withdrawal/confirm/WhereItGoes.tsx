import { translate } from '@/i18n';
import { Fact, Facts } from '@/ui/shared/Facts';
import type { WithdrawalDetails } from '../records';
import { AccountFacts } from './AccountFacts';

interface WhereItGoesProps {
  details: WithdrawalDetails;
  /** In words, where there is one. */
  fee?: string;
  /** How long it usually takes, in words. */
  duration?: string;
}

export const WhereItGoes = ({ details, fee, duration }: WhereItGoesProps) => (
  <Facts>
    <AccountFacts details={details} />
    {fee && <Fact label={translate('fee')}>{fee}</Fact>}
    {duration && <Fact label={translate('withdrawal_arrives')}>{duration}</Fact>}
  </Facts>
);
