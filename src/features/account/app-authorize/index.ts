/** Another app sends its user here to ask for access to their account. */
import type { PageModule } from '@/navigation';
import { appAuthorizeFeature } from './feature';

export { AppAuthorize as default } from './AppAuthorize';

export const features = [appAuthorizeFeature];
export const words: PageModule['words'] = ['account'];
