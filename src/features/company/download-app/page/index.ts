import type { PageModule } from '@/navigation';

/** The page that menus and codes for phones lead to. */
export { AppsDownloadPage as default } from './AppsDownloadPage';
export const words: PageModule['words'] = ['company'];
