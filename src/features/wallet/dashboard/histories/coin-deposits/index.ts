import { createElement } from 'react';
import { getStore } from '@/core/store';
import { loadWords } from '@/i18n';
import { Skeleton } from '@/ui/shared';
import { later } from '@/ui/shared/later';

interface CoinDepositHistoryProps {
  coinCurrency: string;
  /** Only what came there. As long as there is nothing, nothing is shown. */
  address?: string;
}

/** Coins that came from outside. Few look at them: their code comes when somebody does. */
export const CoinDepositHistory = later<CoinDepositHistoryProps>(
  async () => {
    const [view, { coinDepositFeature }] = await Promise.all([
      import('./CoinDepositHistory'),
      import('./feature'),
      loadWords('wallet', 'coreStatuses'),
    ]);
    await getStore()?.addFeature(coinDepositFeature);
    return view.CoinDepositHistory;
  },
  ({ address }) => (address ? null : createElement(Skeleton)),
);
