/** The page of the user's trades. */
import type { PageModule } from '@/navigation';
import { tradeFeature } from '../../trade-room/feature';
import { followedTradesFeature } from '../../trading/followed-trades';
import { refreshMyTrades, tradesListFeature } from '../../trading/trades-list';

export { TradesPage as default } from './TradesPage';
export const features: PageModule['features'] = [tradeFeature, tradesListFeature, followedTradesFeature];
export const words: PageModule['words'] = ['offerPage', 'tradeRoom', 'trading'];
/**
 * An address without a `tradeStatus` stands for the active trades, so those are fetched again; any
 * status it does name is kept. `refreshingScreen` is handed on as it came.
 */
export const refresh: PageModule['refresh'] = ({ params }, refreshingScreen) =>
  refreshMyTrades({ tradeStatus: params.tradeStatus ?? 'active', refreshingScreen });
