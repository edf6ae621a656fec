/** Who invited the user. */
import type { PageModule } from '@/navigation';
import { watchAccountSettingsReferralCode } from './routine';
import { reducer } from './slice';

export { ReferralCodePage as default } from './ReferralCodePage';

/**
 * The form reads this slice and its action is handled by this routine, so the page needs both to
 * be registered.
 */
export const features = [
  { slices: [reducer], routines: { accountSettingsReferralCode: watchAccountSettingsReferralCode } },
];
export const words: PageModule['words'] = ['account'];
