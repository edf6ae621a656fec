import { createElement } from 'react';
import { getStore } from '@/core/store';
import { loadWords } from '@/i18n';
import { Skeleton } from '@/ui/shared';
import { later } from '@/ui/shared/later';

export { selectArrivingAmount } from './slice';
export { useStillLacking } from './useStillLacking';

interface CoinDepositHistoryProps {
  coinCurrency: string;
  /** Only what came there. As long as there is nothing, nothing is shown. */
  address?: string;
}

/** A view, with what it needs to know of deposits. */
async function withDeposits<View>(view: Promise<View>) {
  const [loaded, { coinDepositFeature }] = await Promise.all([
    view,
    import('./feature'),
    loadWords('wallet', 'coreStatuses'),
  ]);
  await getStore()?.addFeature(coinDepositFeature);
  return loaded;
}

/** Coins that came from outside. Few look at them: their code comes when somebody does. */
export const CoinDepositHistory = later<CoinDepositHistoryProps>(
  async () => (await withDeposits(import('./CoinDepositHistory'))).CoinDepositHistory,
  ({ address }) => (address ? null : createElement(Skeleton)),
);

/** For those who wait beside their address. */
export const ArrivingCoins = later<CoinDepositHistoryProps & { onlyComing?: boolean }>(
  async () => (await withDeposits(import('./ArrivingCoins'))).ArrivingCoins,
  () => null,
);
