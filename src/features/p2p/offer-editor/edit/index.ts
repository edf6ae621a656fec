/** The page on which an own offer is changed. */
import type { PageModule } from '@/navigation';
import { editorFeatures } from '../editorFeatures';

export { EditAdRootPage as default } from './EditAdRootPage';

export const features = editorFeatures;
export const words: PageModule['words'] = ['p2pTrading', 'p2pOffer', 'verification'];
export const scrolls = true;
