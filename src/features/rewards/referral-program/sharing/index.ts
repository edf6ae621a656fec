import { getStore } from '@/core/store';
import { loadWords } from '@/i18n';
import { later } from '@/ui/shared/later';
import type { ReferralProgramSharingProps } from './ReferralProgramSharing';

/** The ways to reach a friend. Pages of any area show it: it brings what it needs. */
export const ReferralProgramSharing = later<ReferralProgramSharingProps>(async () => {
  const [view, { referralSharingFeature }] = await Promise.all([
    import('./ReferralProgramSharing'),
    import('./feature'),
    loadWords('rewards', 'rewardsGifts'),
  ]);
  await getStore()?.addFeature(referralSharingFeature);
  return view.ReferralProgramSharing;
});
