/** Signing out, by a page, a link or an action. */
import type { PageModule } from '@/navigation';

export { LogoutPage as default } from './LogoutPage';

export const words: PageModule['words'] = ['account'];
