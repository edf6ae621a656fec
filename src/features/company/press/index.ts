import type { PageModule } from '@/navigation';
import { pressFeature } from './feature';

/** What the press wrote about the operator, in an older drawing and a newer one. */
export { AboutUsPressReleaseContainer as default } from './AboutUsPressReleaseContainer';
export const features = [pressFeature];
export const words: PageModule['words'] = ['company', 'p2pLanding', 'navigationPhone'];
