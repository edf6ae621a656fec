/*
 * Draws the button that swaps an order's destination coin back, and the dialogs that a press can
 * lead to. A press weighs the available balance against the amount to swap back and opens a
 * confirmation, an offer to deposit or a plain notice. Only the confirmation dispatches a swap,
 * whose callbacks then open the new order's page or show the error.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useAvailableCoinBalance } from '@/core/accounts';
import { formatUniAmount, toLowerCase } from '@/core/amounts';
import { sendEventLog } from '@/core/analytics';
import { useStateGo } from '@/core/location';
import { stayedHere } from '@/core/location/stayedHere';
import { noticeError } from '@/core/toast';
import { isOpenForDeposit } from '@/features/wallet/dashboard/networks';
import { isDepositableAndWithdrawableCurrency } from '@/features/wallet/dashboard/wallets/rules';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { VButton, type VButtonProps } from '@/ui/classic/VButton';
import { selectSwapCreating } from '../../quote/create';
import { createSwap, createSwapAmm } from '../../quote/create/actions';
import { orderPages } from '../orderPage';
import type { SwapOrder } from '../records';
import { ConfirmSwapBack } from './ConfirmSwapBack';
import { InsufficientBalanceDialog } from './InsufficientBalanceDialog';
import type { SwapBack } from './useSwapBack';

interface Props {
  order: SwapOrder;
  /**
   * Has to be there: `useSwapBack` gives undefined while there is no price or nothing to swap
   * back, and then there is no button to draw.
   */
  back: SwapBack;
  /** Where it stands, for our statistics. */
  page: 'details' | 'list';
  size?: VButtonProps['size'];
  block?: boolean;
}

/** Swaps back what an order has brought, with a profit or a loss, after asking. */
export function ProfitableButton({ order, back, page, ...look }: Props) {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  // One state for three dialogs, so that no two of them are open at once; undefined closes
  // whichever is.
  const [opened, setOpened] = useState<'confirm' | 'deposit' | 'lacking'>();
  const coin = order.destination_coin;
  const { isLosing, amount } = back;
  const balance = useAvailableCoinBalance(coin);
  // As long as nobody knows what is in the wallet, the exchange decides.
  const hasBalance = balance === undefined || Number(balance) >= Number(amount);
  const isBusy = useSelector(selectSwapCreating); // one swap at a time: another one would be lost
  const name = translate('swap_back_now');
  const close = () => setOpened(undefined);

  const press = () => {
    const canDeposit = isDepositableAndWithdrawableCurrency(coin) && isOpenForDeposit(coin);
    // With 0.4 in the wallet and 0.5 to swap back, `hasBalance` is false, so the choice falls to
    // the right-hand side: 'deposit' if the coin can be paid in now, otherwise 'lacking'.
    setOpened((hasBalance && 'confirm') || (canDeposit ? 'deposit' : 'lacking'));
    sendEventLog('Swap: take profit or loss', { isLosing, page });
  };
  const swapBack = (request: SwapBack['request']) => {
    // A request has either an `amm` or a `book` key. This one check picks both the page to open
    // afterwards and the action to dispatch, so the two cannot disagree.
    const isPoolOrder = 'amm' in request;
    const type = orderPages[isPoolOrder ? 'pool' : 'book'];
    // Taken before the dispatch and asked only once the swap exists, so that somebody who has gone
    // elsewhere meanwhile is not pulled to the order's page. A failure is told wherever they are.
    const isStillHere = stayedHere();
    const outcome = {
      afterSuccess({ swapRef }: { swapRef: string }) {
        if (isStillHere()) stateGo({ type, payload: { ref: swapRef } });
      },
      afterFailure: ({ error }: { error: string }) => noticeError(error),
    };
    dispatch(isPoolOrder ? createSwapAmm({ ...request.amm, ...outcome }) : createSwap({ ...request.book, ...outcome }));
    // Does not wait for the server: the outcome comes later, through the callbacks in the payload.
    close();
  };
  const deposit = () => {
    close();
    stateGo({ type: 'root.dashboard.wallets', payload: { currency: toLowerCase(coin), action: 'deposit' } });
  };
  return (
    <>
      <VButton {...look} variant={isLosing ? 'danger' : 'success'} disabled={isBusy} onClick={press}>
        {name}
      </VButton>
      {opened === 'confirm' && <ConfirmSwapBack {...{ order, back }} onConfirm={swapBack} onClose={close} />}
      <ConfirmDialog
        isOpened={opened === 'deposit'}
        title={name}
        body={translate('swap_back_deposit_first', { amount: formatUniAmount(amount, coin, { unitFormat: 'unit' }) })}
        confirmText={translate('deposit')}
        cancelText={translate('button_cancel')}
        onConfirm={deposit}
        onClose={close}
      />
      <InsufficientBalanceDialog isOpened={opened === 'lacking'} onClose={close} currency={coin} />
    </>
  );
}
