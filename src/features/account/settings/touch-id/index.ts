/** Touch id and face id: the phone recognises its user, and gives the code that would be typed. */
import type { PageModule } from '@/navigation';

export { touchIdFeatures as features } from './feature';
export { touchIdSettings } from './slice';
export { TouchIdPage as default } from './TouchIdPage';

export const words: PageModule['words'] = ['account'];
