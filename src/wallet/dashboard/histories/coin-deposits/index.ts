import { getStore } from '@/core/store';
import { loadWords } from '@/i18n';
import { later } from '@/ui/shared/later';

/** Coins that came from outside. Few look at them: their code comes when somebody does. */
export const CoinDepositHistory = later(async () => {
  const [view, { coinDepositFeature }] = await Promise.all([
    import('./CoinDepositHistory'),
    import('./feature'),
    loadWords('wallet', 'statuses'),
  ]);
  await getStore()?.addFeature(coinDepositFeature);
  return view.CoinDepositHistory;
}, null);
