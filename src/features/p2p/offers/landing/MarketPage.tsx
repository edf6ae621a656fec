import type { PageModule } from '@/navigation';
import { marketFeatures } from '../marketFeatures';

export { P2pLandingContainer as default } from './P2pLandingContainer';

export const features = marketFeatures;
/** The first page that most people see: everything that it says comes with the start. */
export const words: PageModule['words'] = [];
