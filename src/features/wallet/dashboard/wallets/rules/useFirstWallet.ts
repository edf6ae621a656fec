import { hasBalance } from './itemRules';
import { useFilteredData } from './walletList';

/** The wallet at the top of the list that has something in it. */
export const useFirstWallet = () => useFilteredData(false, '', '').find(hasBalance);
