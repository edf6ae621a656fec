/** The devices that opened the account: where they were, and the way to throw one out. */
import type { PageModule } from '@/navigation';
import { deviceManagementFeature } from './feature';

export { DevicesPage as default } from './DevicesPage';

export const features = [deviceManagementFeature];
export const words: PageModule['words'] = ['account'];
