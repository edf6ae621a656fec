/*
 * Opens the store page that fits the browser's device, Google Play wherever it isn't iOS; both
 * review calls do nothing here.
 */
import { openURL } from './openURL';
import type { ReviewService } from './records';
import { GOOGLE_PLAY, storePage } from './storePage';
import { anyIOS } from './target';

export const { askForReview, openStorePage, rateInAppReview }: ReviewService = {
  openStorePage: async () => void (await openURL(anyIOS() ? storePage(true) : GOOGLE_PLAY)),
  // Nobody reviews an app that has no store.
  askForReview: async () => {},
  rateInAppReview: async () => {},
};
