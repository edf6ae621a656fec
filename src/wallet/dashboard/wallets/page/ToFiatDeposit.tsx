import { useEffect } from 'react';
import { useStateGo } from '@/core/app-state';
import { Loading } from '@/ui/components/Loading';
import type { CurrencyScreenProps } from './currencyScreens';

/** Money is deposited on a page of its own. */
export function ToFiatDeposit({ currency }: CurrencyScreenProps) {
  const stateGo = useStateGo();
  useEffect(() => stateGo({ type: 'root.fiatDepositCreation', payload: { currency, redirect: true } }), [currency]);
  return <Loading />;
}
