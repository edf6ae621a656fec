/** Games of the marketing, as the pages of the exchange open them. */
import type { PageModule } from '@/navigation';
import { isNativeApp } from '@/platform/target';
import { marketingGameFeature } from './feature';
import { GameInAppContainer } from './GameInAppContainer';
import { GameInAppScreen } from './GameInAppScreen';

export default isNativeApp ? GameInAppScreen : GameInAppContainer;
export const features = [marketingGameFeature];
export const words: PageModule['words'] = ['community'];
/** The game fills the screen. */
export const scrolls = true;

export { useMarketingGame } from './useMarketingGame';
