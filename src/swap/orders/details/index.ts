/** One swap order. Orders of three kinds have pages of their own, which look and work alike. */
import { marketFeature } from '@/core/market/feature';
import type { PageModule } from '@/navigation';
import { swapCreateFeature } from '@/swap/quote/create';
import { swapItemFeature } from '../item';
import type { OrderKind } from '../orderPage';
import { detailsOf } from './kinds';
import { orderPageOf } from './OrderPage';

/**
 * The one kind picks the component, the feature and the fetch, so that they cannot come from
 * different kinds. Call this once for each kind, outside of rendering: orderPageOf makes a new
 * component each time, and React would mount the page afresh.
 */
const pageOf = (kind: OrderKind): PageModule => ({
  default: orderPageOf(kind),
  features: [marketFeature, swapCreateFeature, swapItemFeature, detailsOf[kind].feature],
  words: ['swap', 'phone', 'statuses', 'trading', 'tradeRoom', 'wallet', 'fiatWallet', 'offerPage'],
  scrolls: true,
  // Fetches by the ref in the address, through the same entry of detailsOf that gives the page its
  // feature.
  refresh: ({ params }, refreshingScreen) => detailsOf[kind].fetchSwap({ ref: String(params.ref), refreshingScreen }),
});

export const SwapDetailsPage = pageOf('book');
export const SwapAmmDetailsPage = pageOf('pool');
export const SwapAmmLimitDetailsPage = pageOf('poolLimit');
