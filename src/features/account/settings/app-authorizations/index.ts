/** The apps of others that may act for the user. */
import type { PageModule } from '@/navigation';
import { appAuthorizationsFeature } from './feature';

export { AppAuthorizations as default } from './AppAuthorizations';

export const features = [appAuthorizationsFeature];
export const words: PageModule['words'] = ['account'];
