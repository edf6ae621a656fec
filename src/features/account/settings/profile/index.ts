/** How others see the user, and what the user has proved. */
import type { PageModule } from '@/navigation';
import { watchAccountSettingsProfile } from './routine';
import { settingsProfile } from './slice';

export { ProfilePage as default } from './ProfilePage';

export const features = [
  { slices: [settingsProfile], routines: { accountSettingsProfile: watchAccountSettingsProfile } },
];
export const words: PageModule['words'] = ['account', 'verification', 'coreStatuses', 'p2pOffer'];
