/*
 * Offers the actions that fit the withdrawal's present state. stepsOf decides which there are and
 * in which rows, ActionButton lays them out, and this component gives each its title and effect.
 * Cancelling has a component of its own; the other steps are plain buttons described in one table.
 */
import { useDispatch, useSelector } from 'react-redux';
import { toLowerCase } from '@/core/amounts';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { Button, type ButtonProps } from '@/ui/kit/Button';
import { CancelWithdrawal } from '../../on-its-way';
import { openCreateDialog } from '../accounts/dialog/actions';
import type { FiatWithdrawal } from '../records';
import { ActionButton } from './ActionButton';
import { cancelFiatWithdrawal } from './actions';
import { stepsOf, type WithdrawalStep } from './rules';
import { fiatWithdrawalDetail } from './slice';

/** What the user can do with a withdrawal now, always in the same place. */
export function WithdrawalSteps({ fiatWithdrawal }: { fiatWithdrawal: FiatWithdrawal }) {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  // While a cancellation runs, the other buttons are disabled, so that nobody changes the account
  // of a withdrawal that is being taken back.
  const { cancelling } = useSelector(fiatWithdrawalDetail.select);
  const { id, currency, trade_ref: ref, action_confirmation_id } = fiatWithdrawal;
  // The type demands an entry for every step but cancel, so a new step does not compile until it
  // is described here.
  const buttons: Record<Exclude<WithdrawalStep, 'cancel'>, ButtonProps> = {
    changeAccount: {
      type: fiatWithdrawal.status === 'error' ? 'primary' : 'text',
      title: translate('history_change_account'),
      // Only opens the dialog; FiatWithdrawalDetailsView renders it.
      onPress: () => dispatch(openCreateDialog()),
    },
    confirm: {
      title: translate('button_confirm'),
      // Leads to the same confirmation page as the one after sending, but without the redirect
      // flag, as this page is still worth going back to.
      onPress: () => stateGo({ type: 'root.actionConfirmationConfirm', payload: { id: action_confirmation_id } }),
    },
    openTrade: {
      title: translate('fiat_withdrawal_open_trade'),
      onPress: () => stateGo({ type: 'root.trade', payload: { ref } }),
    },
    seeBalance: {
      title: translate('view_your_balance'),
      onPress: () => stateGo({ type: 'root.dashboard.wallets' }),
    },
  };
  return (
    <ActionButton
      arrangeActionButtons={() => stepsOf(fiatWithdrawal)}
      renderButton={step =>
        step === 'cancel' ? (
          <CancelWithdrawal
            fullWidth
            testID="withdrawal-cancel"
            type="light"
            loading={cancelling}
            onCancel={() => void dispatch(cancelFiatWithdrawal({ id, currency: toLowerCase(currency) }))}
          />
        ) : (
          <Button fullWidth testID={`withdrawal-${step}`} disabled={cancelling} {...buttons[step]} />
        )
      }
    />
  );
}
