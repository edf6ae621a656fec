/** More collateral for a loan. */
import { marketFeature } from '@/core/market/feature';
import type { PageModule } from '@/navigation';
import { fixedLendingFeature } from '../feature';

export { AddCollateralContainer as default } from './AddCollateralContainer';
export const features = [marketFeature, fixedLendingFeature];
/**
 * The areas of texts that are loaded with this page, beside those that are there from the start.
 */
export const words: PageModule['words'] = ['invest', 'wallet', 'phone'];
