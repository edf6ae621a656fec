import { useSelector } from 'react-redux';
import { selectBalancesState, useSelectAccountInfo } from '@/core/accounts';
import { useFilteredData } from '../rules';

/** Elsewhere a coin without an account is empty; while only a part could be loaded it may be unknown, and is left out. */
export function useKnownWallets(...asked: Parameters<typeof useFilteredData>) {
  const wallets = useFilteredData(...asked);
  const isPartial = useSelector(selectBalancesState) === 'partial';
  const accounts = useSelectAccountInfo() ?? {};
  return isPartial ? wallets.filter(one => accounts[one.currency]) : wallets;
}
