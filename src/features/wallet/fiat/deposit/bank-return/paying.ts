/*
 * Offers StitchPARedirect as a page, with the words it names.
 */
import type { PageModule } from '@/navigation';

export { StitchPARedirect as default } from './StitchPARedirect';
export const words: PageModule['words'] = ['walletMoney'];
