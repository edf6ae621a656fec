/** Presents payments to businesses. */
import type { PageModule } from '@/navigation';

export { MerchantLandingPageView as default } from './MerchantLandingPageView';
/**
 * Typed through PageModule, so an entry it doesn't accept won't compile.
 */
export const words: PageModule['words'] = ['merchant'];
