import { getStore } from '@/core/store';
import { loadWords } from '@/i18n';
import { later } from '@/ui/shared/later';
import { Skeleton } from '@/ui/shared/states/Skeleton';

/** The quick trade comes when somebody looks for an amount, with what a deposit needs that may have to come first. */
export const FiatDepositQuickTradeLoader = later(
  async () => {
    const [{ QuickTradeContainer }, { depositMethodFeatures }, { quickOrdersFeature }] = await Promise.all([
      import('./QuickTradeContainer'),
      import('../../offers/deposit-method/feature'),
      import('../../offers/quick-trade/orders/feature'),
      loadWords('trading'),
    ]);
    await Promise.all([...depositMethodFeatures, quickOrdersFeature].map(feature => getStore()?.addFeature(feature)));
    return QuickTradeContainer;
  },
  <Skeleton rows={4} rowHeight={82} />,
);
