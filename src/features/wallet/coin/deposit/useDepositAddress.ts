import { useContext } from 'react';
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import { useIntervalEffect } from '@/core/hooks';
import type { RootState } from '@/core/store';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { isCoinRestricted } from '../../dashboard/networks';
import { isDepositableAndWithdrawableCoin } from '../../dashboard/wallets/rules';
import {
  fetchCoinAccount,
  generateCoinAddressForCurrentDepositAccount,
  regenerateDepositAddress,
  switchFormat,
} from './actions';
import { selectDepositAddress } from './slice';

/** In ms. A new address is there this soon, and so is the balance after a deposit. */
const ASK_AGAIN = 3000;

/** The user's address for a coin, kept as it is for as long as somebody looks at it. */
export function useDepositAddress(coinCurrency: string) {
  const dispatch = useDispatch();
  const shown = useSelector((state: RootState) => selectDepositAddress(state, coinCurrency), shallowEqual);
  const load = () => void dispatch(fetchCoinAccount({ coinCurrency }));
  const shouldRunEffect = useContext(FocusedContext);
  useIntervalEffect(load, { interval: ASK_AGAIN, leading: true, shouldRunEffect }, [coinCurrency]);

  const { currentAddressType: addressType } = shown;
  // An address that somebody made up can also name a coin that never comes from outside.
  const isClosed =
    !isDepositableAndWithdrawableCoin(coinCurrency) || isCoinRestricted(coinCurrency, 'deposit', addressType);
  return {
    ...shown,
    isClosed,
    address: isClosed ? undefined : shown.address,
    load,
    switchNetwork: (network: string) => void dispatch(switchFormat({ coinCurrency, addressType: network })),
    regenerate: () => void dispatch(regenerateDepositAddress({ coinCurrency, addressType })),
    generate: () => void dispatch(generateCoinAddressForCurrentDepositAccount({ coinCurrency, addressType })),
  };
}

export type ShownAddress = ReturnType<typeof useDepositAddress>;
