import { hasBalance, useFilteredData } from '../rules';

/** The wallet at the top of the list that has something in it. */
export const useFirstWallet = () => useFilteredData(false, '', '').find(hasBalance);
