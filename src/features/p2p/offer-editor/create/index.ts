/** The page on which a new offer is written. */
import type { PageModule } from '@/navigation';
import { editorFeatures } from '../editorFeatures';

export { CreateAdRootPage as default } from './CreateAdRootPage';

export const features = editorFeatures;
export const words: PageModule['words'] = ['p2pTrading', 'p2pOffer', 'verification'];
export const scrolls = true;
