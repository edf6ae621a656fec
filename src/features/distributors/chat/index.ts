import type { PageModule } from '@/navigation';
import { distributorChatFeature } from './feature';

/** What distributors write to each other and to the operator. */
export { DistributorChatPage as default } from './DistributorChatPage';
export const features: PageModule['features'] = [distributorChatFeature];
export const words: PageModule['words'] = ['distributors', 'p2pTradeRoom', 'p2pTrading'];
/** A chat scrolls by itself, so that the place to write stays in sight. */
export const scrolls: PageModule['scrolls'] = ({ params }) => Boolean(params.mlmUsername);
