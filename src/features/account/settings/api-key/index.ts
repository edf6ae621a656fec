/** The keys with which a user's own programs reach the exchange. */
import type { PageModule } from '@/navigation';
import { fetchApiKeys } from './actions';
import { apiKeysFeature } from './feature';

export { ApiKeysPage as default } from './ApiKeysPage';

export const features = [apiKeysFeature];
export const words: PageModule['words'] = ['account', 'verification'];
export const refresh: PageModule['refresh'] = (_, refreshingScreen) => fetchApiKeys({ refreshingScreen });
