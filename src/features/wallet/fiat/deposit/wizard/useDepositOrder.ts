import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { useStateGo } from '@/core/location';
import { stayedHere } from '@/core/location/stayedHere';
import { useCurrentUser } from '@/core/session';
import { useLocationStateParams } from '@/navigation';
import type { DepositOption } from '../../deposit-method';
import { generateFiatDeposit } from '../actions';
import { amountToSend } from '../amount/amountProblem';
import type { FiatDepositForm } from '../records';

/**
 * Orders a deposit and opens its page, which takes the place of this one: nobody goes back to an order that is made. The
 * caller leads back to the first step meanwhile, so that nothing of this page is left in the browser's history.
 */
export function useDepositOrder(currency: string) {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  const user = useCurrentUser();
  const [id, setId] = useState<number>();
  const { step = 1 } = useLocationStateParams();
  useEffect(() => {
    if (id !== undefined && step === 1) stateGo({ type: 'root.fiatDepositDetails', payload: { id, redirect: true } });
  }, [id, step]);

  function order(amount: string, method: DepositOption, bank_account_id: FiatDepositForm['bank_account_id'] = '') {
    const isStillHere = stayedHere();
    const formData = {
      currency,
      fiat_amount: amountToSend(amount, currency, user),
      payment_method: method.payment_method,
      from_bank_name: method.bank_name,
      bank_account_id,
    };
    dispatch(generateFiatDeposit({ formData, callback: ordered => isStillHere() && setId(ordered) }));
  }
  return { order, isOrdered: id !== undefined };
}
