import { getStore } from '@/core/store';
import { loadWords } from '@/i18n';
import { later } from '@/ui/shared/later';
import { Skeleton } from '@/ui/shared/states/Skeleton';

/** The quick trade comes when somebody looks for an amount, with all that the way into a trade needs. */
export const FiatDepositQuickTradeLoader = later(
  async () => {
    const [{ QuickTradeContainer }, { quickTradeScreenFeatures }] = await Promise.all([
      import('./QuickTradeContainer'),
      import('./feature'),
      loadWords('p2pTrading'),
    ]);
    await Promise.all(quickTradeScreenFeatures.map(feature => getStore()?.addFeature(feature)));
    return QuickTradeContainer;
  },
  <Skeleton rows={4} rowHeight={82} />,
);
