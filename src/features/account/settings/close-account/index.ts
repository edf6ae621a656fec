/** Leaving for good. There is time to come back. */
import type { PageModule } from '@/navigation';
import { closeAccountFeature } from './feature';

export { CloseAccountPage as default } from './CloseAccountPage';

export const features = [closeAccountFeature];
export const words: PageModule['words'] = ['account'];
