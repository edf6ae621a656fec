import { displayCurrency } from '@/core/amounts';
import { serverSeconds } from '@/core/clock';
import { translate } from '@/i18n';
import { Icon } from '@/ui/kit/Icon';
import { MoneyNow } from '../../on-its-way';
import { slowTransferOf } from '../payment/slowTransfer';
import { arrivingOf, type FiatDeposit, standingOfDeposit } from '../records';
import { canRetry } from './paymentFailed';
import { getFiatDepositTitle, iconOf, ruleOf } from './statusRules';

/** In seconds. The money is with us, and usually takes minutes from there. */
const LONG = 3600;
const AT_US = ['verifying', 'reflect_data_pending'];

function nextOf(deposit: FiatDeposit) {
  if (canRetry(deposit)) return 'fiat_deposit_next_failed';
  // Whoever pays on a page of the bank or of a partner doesn't have to tell us.
  const isOnline = deposit.payment_url || deposit.payment_authorization_url;
  const status = standingOfDeposit(deposit);
  // Nobody who has waited for days reads of minutes.
  if (AT_US.includes(status) && serverSeconds() - deposit.created_at_timestamp > LONG)
    return 'fiat_deposit_next_longer';
  if (status === 'informed') return slowTransferOf(deposit) ?? ruleOf(status).next;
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
      title={getFiatDepositTitle(status, currency)}
      amount={arrivingOf(fiatDeposit)}
      currency={currency}
      next={translate(nextOf(fiatDeposit), { coin: code })}
      icon={color => status !== 'ready' && <Icon name={iconOf(status)} size={28} color={color} />}
    />
  );
}
