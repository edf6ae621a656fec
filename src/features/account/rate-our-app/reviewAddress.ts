import type { ReviewStore } from '@/platform/build';
import { GOOGLE_PLAY, storePage } from '@/platform/storePage';
import { getReviewStore } from '@/platform/target';

/** Where the app is reviewed. The store tells us from which campaign somebody came. */
export function reviewAddress(destination: ReviewStore = getReviewStore(), campaign?: string) {
  const isApple = destination === 'app_store';
  const address = isApple ? `${storePage(true)}?action=write-review` : GOOGLE_PLAY;
  if (!campaign) return address;
  return `${address}&${isApple ? 'ct=' : 'referrer=utm_campaign%3D'}${encodeURIComponent(campaign)}`;
}
