/** Loans for a fixed time, on coins that stay with us until they are paid back. */
import type { PageModule } from '@/navigation';
import { loadFixedLendingReserves } from './actions';
import { fixedLendingFeature } from './feature';

export { FixedLendingFormContainer as default } from './FixedLendingFormContainer';
export const features = [fixedLendingFeature];
export const words: PageModule['words'] = ['invest', 'wallet', 'navigationPhone'];
export const refresh: PageModule['refresh'] = (_, refreshingScreen) => loadFixedLendingReserves({ refreshingScreen });
