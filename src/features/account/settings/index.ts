/** The settings of the user's own account. */
import type { PageModule } from '@/navigation';

export { SettingsLayout } from './SettingsLayout';
export { SettingsPage as default } from './SettingsPage';
export { useLoadedUser } from './useLoadedUser';

export const words: PageModule['words'] = ['account'];
