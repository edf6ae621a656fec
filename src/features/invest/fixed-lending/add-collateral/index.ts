/** More collateral for a loan. */
import type { PageModule } from '@/navigation';
import { fixedLendingFeature } from '../feature';

export { AddCollateralContainer as default } from './AddCollateralContainer';
export const features = [fixedLendingFeature];
/**
 * Typed by the field of the same name in PageModule, so the export has to keep that name.
 */
export const words: PageModule['words'] = ['invest', 'wallet', 'navigationPhone'];
