import type { ComponentType } from 'react';
import { accountsFeature } from '@/core/accounts/feature';
import { walletConfigSlice } from '@/core/amounts/walletConfig';
import { getStore } from '@/core/store';
import { loadWords } from '@/i18n';
import { later } from '@/ui/shared/later';

/** A piece that shows what the user owns. Rates and balances are much code for who only looks around. */
export const withBalances = (load: () => Promise<ComponentType>) =>
  later(async () => {
    const [Piece] = await Promise.all([
      load(),
      loadWords('wallet'),
      getStore()?.addFeature(accountsFeature),
      getStore()?.addFeature({ slices: [walletConfigSlice] }),
    ]);
    return Piece;
  });
