/** The devices on which some actions need no code. */
import type { PageModule } from '@/navigation';
import { trustedDevicesFeature } from './feature';

export { trustedDevicesFeature } from './feature';
export { TrustedDevicesCard } from './TrustedDevicesCard';
export { TrustedDevicesPage as default } from './TrustedDevicesPage';

export const features = [trustedDevicesFeature];
export const words: PageModule['words'] = ['account'];
