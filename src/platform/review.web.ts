import { openURL } from './openURL';
import type { ReviewService } from './records';
import { GOOGLE_PLAY, storePage } from './storePage';
import { anyIOS } from './target';

export const { openStorePage, rateInAppReview }: ReviewService = {
  openStorePage: async () => void (await openURL(anyIOS() ? storePage(true) : GOOGLE_PLAY)),
  rateInAppReview: async () => {}, // nobody reviews an app that has no store
};
