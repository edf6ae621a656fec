/** Games of the marketing: the race has a page of its own, every other is opened where it is played. */
import type { PageModule } from '@/navigation';
import { marketingGameFeature } from './feature';
import { gameFriendshipRaceFeature } from './friendship-race';
import { FRIENDSHIP_RACE, MarketingGamePage } from './MarketingGamePage';

export default MarketingGamePage;
export const features: PageModule['features'] = [marketingGameFeature, gameFriendshipRaceFeature];
export const words: PageModule['words'] = ['campaigns', 'rewardsGifts'];
export const scrolls: PageModule['scrolls'] = ({ params }) => params.game !== FRIENDSHIP_RACE;
