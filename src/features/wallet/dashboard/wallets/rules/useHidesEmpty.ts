import { useSelector } from 'react-redux';
import { hideZeroBalance } from '@/core/amounts';
import { useFirstWallet } from './walletList';

/** Whoever owns something sees that alone, until they choose; to newcomers the list shows what there is. */
export function useHidesEmpty() {
  const chosen = useSelector(hideZeroBalance);
  const ownsSomething = useFirstWallet() !== undefined;
  return chosen ?? ownsSomething;
}
