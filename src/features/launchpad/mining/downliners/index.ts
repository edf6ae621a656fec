/** Whom the user has brought to mining, and whom those have brought. */
import type { PageModule } from '@/navigation';
import { downlinersFeature } from './feature';

export { DownlinersPage as default } from './DownlinersPage';
export const features: PageModule['features'] = [downlinersFeature];
export const words: PageModule['words'] = ['launchpadMining', 'navigationPhone', 'verification'];
