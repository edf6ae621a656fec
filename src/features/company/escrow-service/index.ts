import type { PageModule } from '@/navigation';

/** How a trade between two strangers is protected, and where that ends. */
export { EscrowServicePage as default } from './EscrowServicePage';
export const words: PageModule['words'] = ['company'];
