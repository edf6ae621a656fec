/** The traders whom the user keeps away. */
import type { PageModule } from '@/navigation';
import { watchAccountSettingsBlacklist } from './routine';
import { settingsBlacklist } from './slice';

export { BlacklistPage as default } from './BlacklistPage';

/**
 * Both are needed together: the routine answers the requests to fetch and to unblock, and the
 * slice keeps what comes of them.
 */
export const features = [
  { slices: [settingsBlacklist], routines: { accountSettingsBlacklist: watchAccountSettingsBlacklist } },
];
export const words: PageModule['words'] = ['account', 'p2pOffer'];
