import { useSelector } from 'react-redux';
import { selectUserId } from '@/core/session';
import type { RootState } from '@/core/store';
import { selectAccountInfo, selectAvailableCoinBalance, selectFiatCoinAccount, selectOwnAccount } from './selectors';

export { useIsLoggedIn as useUserLoggedIn } from '@/core/session';
export const useCurrentUserId = () => useSelector(selectUserId);

/** What the signed-in user has: nothing while signed out or not loaded yet. */
export const useSelectAccountInfo = () =>
  useSelector((state: RootState) => selectAccountInfo(state, selectUserId(state)));
export const useCoinAccount = (currency: string) =>
  useSelector((state: RootState) => selectOwnAccount(state, currency));
/** The account of the country's own money. */
export const useFiatCoinAccount = () =>
  useSelector((state: RootState) => selectFiatCoinAccount(state, selectUserId(state)));
export const useAvailableCoinBalance = (currency: string) =>
  useSelector((state: RootState) => selectAvailableCoinBalance(state, selectUserId(state), currency));
