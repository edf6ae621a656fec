import type { PageModule } from '@/navigation';
import { loginFeature } from '../feature';

export { LoginLandingContainer as default } from './LoginLandingContainer';

export const features = [loginFeature];
export const words: PageModule['words'] = ['account'];
