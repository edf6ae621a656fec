/** What a user pays and has paid by Vantorix Pay, and the invoices that they have sent. */
import type { PageModule } from '@/navigation';
import { userDashboardFeature } from './feature';

export { PayerDashboardContainer as default } from './PayerDashboardContainer';
export const features = [userDashboardFeature];
export const words: PageModule['words'] = ['merchant', 'coreStatuses', 'p2pTradeRoom'];
