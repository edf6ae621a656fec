/** The user's investments, open and closed, live. */
import { marketFeature } from '@/core/market/feature';
import type { PageModule } from '@/navigation';
import { investmentsListFeature } from '../feature';

export { DashboardInvestmentsView as default } from './DashboardInvestmentsView';
/**
 * Both are needed: the market for the prices that value the rows, the other for the slice and the
 * routine behind the lists.
 */
export const features: PageModule['features'] = [marketFeature, investmentsListFeature];
export const words: PageModule['words'] = ['invest'];
