import { fieldLabel } from '@/core/payment-accounts';
import { Fact } from '@/ui/shared/Facts';
import type { WithdrawalDetails } from '../records';

/** The account, detail by detail, as its bank writes it. */
export const AccountFacts = ({ details }: { details: WithdrawalDetails }) =>
  Object.entries(details).map(
    ([name, value]) =>
      value &&
      name !== 'payment_method' && (
        <Fact key={name} label={fieldLabel(name)}>
          {value}
        </Fact>
      ),
  );
