import type { PageModule } from '@/navigation';
import { refreshChat } from '../actions';
import { tradeFeature } from '../feature';

/** What the two people of a trade write to each other, on a screen of its own. */
export { TradeChatPage as default } from './TradeChatPage';
export const features: PageModule['features'] = [tradeFeature];
export const words: PageModule['words'] = ['p2pTradeRoom', 'p2pTrading'];
export const scrolls = true;
export const refresh: PageModule['refresh'] = ({ params }, refreshingScreen) =>
  refreshChat({ ref: params.tradeRef, refreshingScreen });
