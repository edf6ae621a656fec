import type { PageModule } from '@/navigation';

/** What one can do here, product by product. */
export { ProductsPageView as default } from './ProductsPageView';
export const words: PageModule['words'] = ['company', 'navigationHeader', 'navigationHeads'];
