import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { subtract } from '@/core/amounts';
import { serverSeconds } from '@/core/clock';
import { inOneText, translate } from '@/i18n';
import { Pulse } from '@/ui/base/Pulse';
import { Icon } from '@/ui/kit/Icon';
import { MoneyNow } from '../../on-its-way';
import type { FiatWithdrawal } from '../records';
import { checkOpacityAnimationApplicationForStatus, getIconByStatus, getPageTitle, isPaidInTrade } from '../standing';
import { fiatWithdrawalWizard } from '../wizard/slice';
import { feeOf, ruleOf } from './rules';

/** In seconds. Banks name minutes as their usual time, and take a night at most. */
const LONG = 24 * 3600;

/** How the withdrawal stands, how much it is, and when the money is there. */
export function WithdrawalNow({ fiatWithdrawal }: { fiatWithdrawal: FiatWithdrawal }) {
  const { status, fiat_amount, currency, withdrawal_details, created_at_timestamp } = fiatWithdrawal;
  const { estimatedFiatWithdrawalDurations: durations } = useSelector(fiatWithdrawalWizard.select);
  const duration = durations[withdrawal_details.bank_name ?? ''];
  // What another user pays in a trade, the trade's own page tells about.
  const isAwaited = ['awaiting', 'processing', 'pending'].includes(status) && !isPaidInTrade(fiatWithdrawal);
  const isLate = serverSeconds() - created_at_timestamp > LONG;
  const next = [
    translate(ruleOf(fiatWithdrawal).next),
    isAwaited && isLate && translate('fiat_withdrawal_takes_longer'),
    isAwaited && !isLate && status !== 'awaiting' && duration && translate('fiat_withdrawal_usually', { duration }),
  ];
  const Frame = checkOpacityAnimationApplicationForStatus(status) ? Pulse : View;
  return (
    <MoneyNow
      testID="withdrawal-now"
      status={status}
      title={getPageTitle(fiatWithdrawal)}
      amount={subtract(fiat_amount, feeOf(fiatWithdrawal) ?? 0)}
      currency={currency}
      next={inOneText(next)}
      icon={color => (
        <Frame>
          <Icon name={getIconByStatus(status)} size={28} color={color} />
        </Frame>
      )}
    />
  );
}
