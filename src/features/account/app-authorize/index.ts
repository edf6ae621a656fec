/** Another app sends its user here to ask for access to their account. */
import type { PageModule } from '@/navigation';
import { askingApp } from './askingApp';
import { appAuthorizeFeature } from './feature';

export { AppAuthorize as default } from './AppAuthorize';

export const features = [appAuthorizeFeature, askingApp.feature];
export const words: PageModule['words'] = ['account', 'navigationPhone'];
