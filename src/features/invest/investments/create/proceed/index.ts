/** Between the form and the new investment: opens what the user has confirmed, after the login where one is needed. */
import type { PageModule } from '@/navigation';
import { investmentCreateProceedFeature } from './feature';

export { InvestmentCreateProceedContainer as default } from './InvestmentCreateProceedContainer';
export const features: PageModule['features'] = [investmentCreateProceedFeature];
export const words: PageModule['words'] = ['invest'];
