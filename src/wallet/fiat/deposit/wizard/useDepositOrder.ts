import { useDispatch } from 'react-redux';
import { useStateGo } from '@/core/app-state';
import { useCurrentUser } from '@/core/session';
import type { DepositOption } from '@/p2p/offers/deposit-method';
import { generateFiatDeposit } from '../actions';
import { amountToSend } from '../amount/amountProblem';
import type { FiatDepositForm } from '../records';
import { stayedHere } from '../routines/stayedHere';

/** Orders a deposit and opens its page, which takes the place of this one: nobody goes back to an order that is made. */
export function useDepositOrder(currency: string) {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  const user = useCurrentUser();
  return (amount: string, method: DepositOption, bank_account_id: FiatDepositForm['bank_account_id'] = '') => {
    const isStillHere = stayedHere();
    const formData = {
      currency,
      fiat_amount: amountToSend(amount, currency, user),
      payment_method: method.payment_method,
      from_bank_name: method.bank_name,
      bank_account_id,
    };
    const open = (id: number) => {
      if (isStillHere()) stateGo({ type: 'root.fiatDepositDetails', payload: { id, redirect: true } });
    };
    dispatch(generateFiatDeposit({ formData, callback: open }));
  };
}
