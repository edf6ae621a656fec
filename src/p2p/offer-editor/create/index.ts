/** The page on which a new offer is written. */
import type { PageModule } from '@/navigation';
import { editorFeatures } from '../editorFeatures';

export { CreateAdRootPage as default } from './CreateAdRootPage';

export const features = editorFeatures;
export const words: PageModule['words'] = ['trading', 'offerPage', 'identity'];
export const scrolls = true;
