/** The lucky draw inside the phone app. It is being built: so far only those who test it see more than the way to the web. */
import type { PageModule } from '@/navigation';

export { GamehubItemContainer as default } from './GamehubItemContainer';
export const words: PageModule['words'] = ['campaigns'];
export const scrolls = true;
