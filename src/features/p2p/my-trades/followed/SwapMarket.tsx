import { getStore } from '@/core/store';
import { later } from '@/ui/shared/later';

/** Keeps the market live that followed swaps are valued in. Few follow one: it comes when somebody does. */
export const SwapMarket = later(async () => {
  const [{ useLiveMarket }, { marketFeature }] = await Promise.all([
    import('@/features/swap/orders/swap-back'),
    import('@/core/market/feature'),
  ]);
  await getStore()?.addFeature(marketFeature);
  return function LiveMarket() {
    useLiveMarket();
    return null;
  };
}, null);
