import { useDispatch } from 'react-redux';
import type { Amount } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { useStateGo } from '@/core/location';
import { stayedHere } from '@/core/location/stayedHere';
import { useCurrentUser } from '@/core/session';
import { fetchCurrentFiatDeposit, generateFiatDeposit } from './actions';
import { sumToDeposit } from './calculateFiatDepositAmount';
import type { FiatDepositForm } from './records';

interface Wanted extends Pick<FiatDepositForm, 'currency' | 'source' | 'sourceData'> {
  /** What is needed, without the fee. */
  amount: Amount;
  /** Its fee is taken; that of the country that the user looks at when absent. */
  country?: string;
  /** As the user chose it. */
  method: { payment_method: string; bank_name?: string };
}

/**
 * Orders a deposit for something that the wallet lacks money for, within what one deposit can be, and opens its page.
 * Whoever has one under way is led to that one: they may have paid it already, and must not pay twice.
 */
export function useDepositFor() {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  const currentUser = useCurrentUser();
  const here = useServerEnv('current_country', '');
  return ({ currency, amount, country = here, method, ...purpose }: Wanted) => {
    const isStillHere = stayedHere();
    const order = () =>
      dispatch(
        generateFiatDeposit({
          formData: {
            currency,
            fiat_amount: sumToDeposit(amount, country, { fiatCurrency: currency, currentUser }),
            payment_method: method.payment_method,
            from_bank_name: method.bank_name,
            ...purpose,
          },
          callback: id => isStillHere() && stateGo({ type: 'root.fiatDepositDetails', payload: { id } }),
        }),
      );
    dispatch(fetchCurrentFiatDeposit({ currency, callback: order, staysBehind: true }));
  };
}
