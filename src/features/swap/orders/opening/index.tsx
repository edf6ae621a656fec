import { useIsLoggedIn } from '@/core/session';
import { getStore } from '@/core/store';
import { loadWords } from '@/i18n';
import { later } from '@/ui/shared/later';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { swapCreateFeature } from '../../quote/create';

const OpenSwapOrders = later(
  async () => {
    const [view, { swapOpeningOrdersFeature }, { swapItemFeature }] = await Promise.all([
      import('./OpenSwapOrders'),
      import('./feature'),
      import('../item/feature'),
      loadWords('swap', 'coreStatuses', 'p2pTrading', 'p2pTradeRoom', 'wallet', 'navigationPhone'),
    ]);
    for (const feature of [swapOpeningOrdersFeature, swapItemFeature, swapCreateFeature])
      await getStore()?.addFeature(feature);
    return view.OpenSwapOrders;
  },
  <Skeleton rows={2} rowHeight={116} />,
);

/** The open swap orders of whoever is signed in. They come with their code when somebody opens the page. */
export const OpeningOrderContainer = () => useIsLoggedIn() && <OpenSwapOrders />;
