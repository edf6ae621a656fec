import { openURL } from './openURL';
import type { ReviewService } from './records';
import { storePage } from './storePage';
import { anyIOS } from './target';

// Only phones know the address that their own store has for itself.
const GOOGLE_PLAY = 'https://play.google.com/store/apps/details?id=com.vantorix.vantorix';

export const { openStorePage, rateInAppReview }: ReviewService = {
  openStorePage: async () => void (await openURL(anyIOS() ? storePage(true) : GOOGLE_PLAY)),
  rateInAppReview: async () => {}, // nobody reviews an app that has no store
};
