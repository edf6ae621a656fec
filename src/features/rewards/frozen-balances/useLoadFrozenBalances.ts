import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { selectOwnAccount } from '@/core/accounts';
import { useServerEnv } from '@/core/env';
import { useUpdate } from '@/core/hooks';
import type { RootState } from '@/core/store';
import { loadFrozenBalances } from './actions';
import { frozenBalancesSlice } from './slice';

/** What is locked of a currency: asked for when a page shows it, and again whenever that changes in the wallet. */
export function useLoadFrozenBalances(currency: string) {
  const dispatch = useDispatch();
  const countryCode = useServerEnv('current_country', '');
  const held = useSelector(frozenBalancesSlice.select);
  const inWallet = useSelector((state: RootState) => selectOwnAccount(state, currency)?.frozen_balance);
  const load = () => void dispatch(loadFrozenBalances({ currency, countryCode }));
  useEffect(load, [currency, countryCode]);
  useUpdate(() => {
    // At logout it is gone: nothing more is asked for whoever left.
    if (inWallet !== undefined) load();
  }, [inWallet]);
  const { error, frozenBalances } = held.currency === currency ? held : {};
  return { load, error: error?.message, frozenBalances };
}
