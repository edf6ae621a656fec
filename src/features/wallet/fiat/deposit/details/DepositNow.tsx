import { displayCurrency } from '@/core/amounts';
import { translate } from '@/i18n';
import { Icon } from '@/ui/kit/Icon';
import { MoneyNow } from '../../on-its-way';
import { arrivingOf, type FiatDeposit, standingOfDeposit } from '../records';
import { canRetry } from './paymentFailed';
import { getFiatDepositTitle, iconOf, ruleOf } from './statusRules';

function nextOf(deposit: FiatDeposit) {
  if (canRetry(deposit)) return 'fiat_deposit_next_failed';
  // Whoever pays on a page of the bank or of a partner doesn't have to tell us.
  const isOnline = deposit.payment_url || deposit.payment_authorization_url;
  const status = standingOfDeposit(deposit);
  return status === 'ready' && isOnline ? 'fiat_deposit_next_ready_online' : ruleOf(status).next;
}

/** How the deposit stands, how much it is, and what happens next. */
export function DepositNow({ fiatDeposit }: { fiatDeposit: FiatDeposit }) {
  const { currency } = fiatDeposit;
  const status = standingOfDeposit(fiatDeposit);
  const code = displayCurrency(currency);
  return (
    <MoneyNow
      testID="deposit-now"
      status={status}
      title={getFiatDepositTitle(status, currency) || translate('deposit_fiat_title', { currency: code })}
      amount={arrivingOf(fiatDeposit)}
      currency={currency}
      next={translate(nextOf(fiatDeposit), { coin: code })}
      icon={color => status !== 'ready' && <Icon name={iconOf(status)} size={28} color={color} />}
    />
  );
}
