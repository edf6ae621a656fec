import type { PageModule } from '@/navigation';
import { liveChatFeature } from './feature';

/** What the user and another one write to each other, outside of any trade. */
export { LiveChatPage as default } from './LiveChatPage';
export const features: PageModule['features'] = [liveChatFeature];
export const words: PageModule['words'] = ['p2pTradeRoom', 'p2pTrading'];
export const scrolls = true;
