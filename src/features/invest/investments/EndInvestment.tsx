/*
 * Draws a button and a question before it for an investment that can still be ended, and nothing
 * for one in another state. Confirming dispatches stopInvestment for a started one and
 * abortInvestment for one that is awaiting; the store then tells through selectIsEnding whether
 * the button shows as loading.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { add, formatCoinAmount } from '@/core/amounts';
import type { RootState } from '@/core/store';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { Button, type ButtonProps } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { abortInvestment, stopInvestment } from './actions';
import { ownCapital } from './figures';
import type { InvestmentRecord } from './records';
import { selectIsEnding } from './slice';

interface Props extends Pick<ButtonProps, 'size' | 'fullWidth'> {
  investment: InvestmentRecord;
}

/** Gives up an investment that waits for money, or sells the coins of one that holds some. Asks first. */
export function EndInvestment({ investment, ...look }: Props) {
  const { ref, status, current_profit } = investment;
  const dispatch = useDispatch();
  const isEnding = useSelector((state: RootState) => selectIsEnding(state, ref));
  const [asks, setAsks] = useState(false);
  // Decides everything below: the look and words of the button, whether a payout is named, and
  // which action is sent.
  const isOpen = status === 'started';
  // Has to come after the hooks, since React needs the same hooks on every render and the status
  // can change while this is mounted.
  if (!isOpen && status !== 'awaiting') return null;
  // Own capital plus the profit so far, which is negative for a loss. It is shown only for a
  // started investment.
  const payout = formatCoinAmount(add(ownCapital(investment), current_profit), 'usdt', { unitFormat: 'unit' });
  return (
    <>
      <Button
        {...look}
        testID="end-investment"
        type={isOpen ? 'primary' : 'light'}
        title={translate(isOpen ? 'take_profit_stop_loss' : 'cancel')}
        loading={isEnding}
        onPress={() => setAsks(true)}
      />
      <ConfirmDialog
        isOpened={asks}
        modalSize="sm"
        title={translate('dialogConfirmation')}
        body={
          <>
            <VText type="l2">{translate('dialogAreYouSure')}</VText>
            {isOpen && <VText>{translate('investment_payout_about', { amount: payout })}</VText>}
          </>
        }
        onClose={() => setAsks(false)}
        onConfirm={() => {
          setAsks(false);
          dispatch((isOpen ? stopInvestment : abortInvestment)({ ref }));
        }}
      />
    </>
  );
}
