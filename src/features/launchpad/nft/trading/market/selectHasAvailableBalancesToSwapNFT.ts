import { createSelector } from 'reselect';
import { selectAccountInfo } from '@/core/accounts';
import { ammTokensGroup } from '@/core/amounts';

/** Whether somebody has anything that they could swap to buy NFTs with. NFTs themselves are not swapped. */
export const selectHasAvailableBalancesToSwapNFT = createSelector([selectAccountInfo], accounts => {
  const swappable = ammTokensGroup().flat();
  return Object.entries(accounts ?? {}).some(
    ([currency, entry]) =>
      swappable.includes(currency) && !currency.includes('nft') && Number(entry?.account.available_balance) > 0,
  );
});
