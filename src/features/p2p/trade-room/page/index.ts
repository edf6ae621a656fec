import type { Feature } from '@/core/store';
import type { PageModule } from '@/navigation';
import { loadTrade } from '../actions';
import { tradeFeature } from '../feature';

/** One trade, from its opening until the coin is in the wallet. */
export { TradeDetailsPageContainer as default } from './TradeDetailsPageContainer';
export const features: Feature[] = [tradeFeature];
export const words: PageModule['words'] = ['p2pTradeRoom', 'p2pTrading'];
export const scrolls = true;
export const refresh: PageModule['refresh'] = ({ params }, refreshingScreen) =>
  loadTrade({ ref: params.ref, silent: true, refreshingScreen });
