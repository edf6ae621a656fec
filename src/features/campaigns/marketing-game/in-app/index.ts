/** A game of the operator, opened by the exchange: inside the phone app, or on a site of its own. */
import type { PageModule } from '@/navigation';
import { isNativeApp } from '@/platform/target';
import { marketingGameFeature } from '../feature';
import { GameInAppContainer } from './GameInAppContainer';
import { GameInAppScreen } from './GameInAppScreen';

export const GameInApp = isNativeApp ? GameInAppScreen : GameInAppContainer;
export default GameInApp;
export const features: PageModule['features'] = [marketingGameFeature];
export const words: PageModule['words'] = ['rewardsGifts'];
/** The game fills the screen. */
export const scrolls = true;
