import { useSelector } from 'react-redux';
import { hideZeroBalance } from '@/core/amounts';
import { hasBalance } from './itemRules';
import { useFilteredData } from './walletList';

/** Whoever owns something sees that alone, until they choose; to newcomers the list shows what there is. */
export function useHidesEmpty() {
  const chosen = useSelector(hideZeroBalance);
  const ownsSomething = useFilteredData(false, '', '').some(hasBalance);
  return chosen ?? ownsSomething;
}
