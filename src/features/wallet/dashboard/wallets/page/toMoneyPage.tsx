import { useEffect } from 'react';
import { useStateGo } from '@/core/location';
import { Loading } from '@/ui/classic/Loading';
import type { CurrencyScreenProps } from './currencyScreens';

/** Money is deposited and withdrawn on pages of their own. */
export const toMoneyPage = (type: string) =>
  function ToMoneyPage({ currency }: CurrencyScreenProps) {
    const stateGo = useStateGo();
    useEffect(() => stateGo({ type, payload: { currency, redirect: true } }), [currency]);
    return <Loading />;
  };
