import { displayCurrency } from '@/core/amounts';
import { translate } from '@/i18n';
import { Icon } from '@/ui/kit/Icon';
import { MoneyNow } from '../../on-its-way';
import type { FiatDeposit } from '../records';
import { canRetry } from './paymentFailed';
import { getFiatDepositTitle, iconOf, ruleOf } from './statusRules';

/** How the deposit stands, how much it is, and what happens next. */
export function DepositNow({ fiatDeposit }: { fiatDeposit: FiatDeposit }) {
  const { status, currency, fiat_amount, settled_amount = fiat_amount } = fiatDeposit;
  const code = displayCurrency(currency);
  return (
    <MoneyNow
      testID="deposit-now"
      status={status}
      title={getFiatDepositTitle(status, currency) || translate('deposit_fiat_title', { currency: code })}
      amount={settled_amount}
      currency={currency}
      next={translate(canRetry(fiatDeposit) ? 'fiat_deposit_next_failed' : ruleOf(status).next, { coin: code })}
      icon={color => status !== 'ready' && <Icon name={iconOf(status)} size={28} color={color} />}
    />
  );
}
