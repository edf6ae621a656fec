import type { PageModule } from '@/navigation';
import { refreshChat } from '../../trade-room/actions';
import { tradeFeature } from '../../trade-room/feature';

/** What the two people of a trade write to each other, on a screen of its own. */
export { TradeChatPage as default } from './TradeChatPage';
export const features: PageModule['features'] = [tradeFeature];
export const words: PageModule['words'] = ['tradeRoom', 'trading'];
export const scrolls = true;
export const refresh: PageModule['refresh'] = ({ params }, refreshingScreen) =>
  refreshChat({ ref: params.tradeRef, refreshingScreen });
