/** Asks somebody for money, by username or email address. */
import type { PageModule } from '@/navigation';
import { invoiceCreateFeature } from './feature';

export { InvoiceCreatePage as default } from './InvoiceCreatePage';
export const features = [invoiceCreateFeature];
export const words: PageModule['words'] = ['merchant', 'p2pTradeRoom'];
