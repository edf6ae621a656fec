/** One invoice that the user has sent, and how it stands. */
import type { PageModule } from '@/navigation';
import { loadMerchantInvoice } from './actions';
import { invoiceDetailsFeature } from './feature';

export { InvoiceDetailsPage as default } from './InvoiceDetailsPage';
export const features = [invoiceDetailsFeature];
export const words: PageModule['words'] = ['merchant', 'coreStatuses', 'p2pTradeRoom'];
export const refresh: PageModule['refresh'] = ({ params: { id } }, refreshingScreen) =>
  loadMerchantInvoice({ id, refreshingScreen });
