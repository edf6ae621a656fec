/** What somebody who sells has of the coin. */
import { getStore } from '@/core/store';
import { later } from '@/ui/shared/later';

/** The first page of the website begins before the user's accounts have their place in the store. */
export const OwnCoins = later(async () => {
  const [{ OwnCoins }, { accountsFeature }] = await Promise.all([
    import('./OwnCoins'),
    import('@/core/accounts/feature'),
  ]);
  await getStore()?.addFeature(accountsFeature);
  return OwnCoins;
}, null);
