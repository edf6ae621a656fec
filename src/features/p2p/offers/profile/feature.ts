import type { Feature } from '@/core/store';
import { watchLoadProfilePage, watchProfileSummary } from './routine';
import { profileSlice, profileSummarySlice } from './slices';

export { selectProfileSummary } from './slices';

/** Who traders are to others. Whoever asks about the reader's own papers needs it too. */
export const profileFeature: Feature = {
  slices: [profileSummarySlice, profileSlice],
  routines: { watchProfileSummary, loadProfilePage: watchLoadProfilePage },
};
