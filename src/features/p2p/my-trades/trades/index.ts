/** The page of the user's trades. */
import type { PageModule } from '@/navigation';
import { tradeFeature } from '../../trade-room/feature';
import { followedTradesFeature } from '../followed';
import { refreshMyTrades, tradesListFeature } from '../list';

export { TradesPage as default } from './TradesPage';
/**
 * `tradeFeature` is needed beside the list's own feature, because `BankerPanel` counts open trades
 * from the trade room.
 */
export const features: PageModule['features'] = [tradeFeature, tradesListFeature, followedTradesFeature];
export const words: PageModule['words'] = ['p2pOffer', 'p2pTradeRoom', 'p2pTrading'];
/**
 * A route without a status refreshes the active trades.
 */
export const refresh: PageModule['refresh'] = ({ params }, refreshingScreen) =>
  refreshMyTrades({ tradeStatus: params.tradeStatus ?? 'active', refreshingScreen });
