import { fieldLabel } from '@/core/payment-accounts';
import { translate } from '@/i18n';
import { Fact, Facts } from '@/ui/shared/Facts';
import type { WithdrawalDetails } from '../records';

interface WhereItGoesProps {
  details: WithdrawalDetails;
  /** How long it usually takes, in words. */
  duration?: string;
}

/** The account, detail by detail, as its bank writes it. */
export const WhereItGoes = ({ details, duration }: WhereItGoesProps) => (
  <Facts>
    {Object.entries(details).map(
      ([name, value]) =>
        value &&
        name !== 'payment_method' && (
          <Fact key={name} label={fieldLabel(name)}>
            {value}
          </Fact>
        ),
    )}
    {duration && <Fact label={translate('withdrawal_arrives')}>{duration}</Fact>}
  </Facts>
);
