import type { PageModule } from '@/navigation';
import { offersFeatures } from '../feature';

export { P2pLandingContainer as default } from './P2pLandingContainer';

export const features = offersFeatures;
/** The first page that most people see: everything that it says comes with the start. */
export const words: PageModule['words'] = [];
