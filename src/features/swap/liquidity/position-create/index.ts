import { createElement } from 'react';
import { getStore } from '@/core/store';
import { loadWords } from '@/i18n';
import { Skeleton } from '@/ui/shared';
import { later } from '@/ui/shared/later';

/** The form that puts coins into a pool. Most people only look at the list: it comes when somebody wants it. */
export const AmmPositionCreate = later(async () => {
  const [page, own, quickTrade, quickOrders] = await Promise.all([
    import('./AmmPositionCreatePage'),
    import('./feature'),
    import('@/features/p2p/offers/best-offers/feature'),
    import('@/features/p2p/offers/best-offers/orders/feature'),
    loadWords('wallet'),
  ]);
  const features = [own.ammPositionCreateFeature, quickTrade.quickTradeFeature, quickOrders.quickOrdersFeature];
  for (const feature of features) await getStore()?.addFeature(feature);
  return page.AmmPositionCreatePage;
}, createElement(Skeleton));
