import type { PageModule } from '@/navigation';

/** Where the operator is found in the reader's country. */
export { ContactUsView as default } from './ContactUsView';
export const words: PageModule['words'] = ['company'];
