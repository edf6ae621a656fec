/** One swap order. Orders of three kinds have pages of their own, which look and work alike. */
import { marketFeature } from '@/core/market/feature';
import type { PageModule } from '@/navigation';
import { swapCreateFeature } from '../../quote/create';
import { swapItemFeature } from '../item';
import type { OrderKind } from '../orderPage';
import { detailsOf } from './kinds';
import { orderPageOf } from './OrderPage';

/**
 * The feature and the refresh come from the same entry of `detailsOf`, so a kind is fetched with
 * the path that its own definition names.
 */
const pageOf = (kind: OrderKind): PageModule => ({
  default: orderPageOf(kind),
  features: [marketFeature, swapCreateFeature, swapItemFeature, detailsOf[kind].feature],
  words: ['swap', 'navigationPhone', 'coreStatuses', 'p2pTrading', 'p2pTradeRoom', 'wallet', 'walletMoney', 'p2pOffer'],
  scrolls: true,
  refresh: ({ params }, refreshingScreen) => detailsOf[kind].fetchSwap({ ref: String(params.ref), refreshingScreen }),
});

/**
 * Made once, as the module loads. Calling `pageOf` during a render could give React a new
 * component type, which would mount the page anew and lose its state.
 */
export const SwapDetailsPage = pageOf('book');
export const SwapAmmDetailsPage = pageOf('pool');
export const SwapAmmLimitDetailsPage = pageOf('poolLimit');
