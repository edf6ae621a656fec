import { openURL } from './openURL';
import type { ReviewService } from './records';

export const { openStorePage, rateInAppReview }: ReviewService = {
  openStorePage: async () =>
    void (await openURL('https://play.google.com/store/apps/details?id=com.vantorix.vantorix')),
  rateInAppReview: async () => {}, // nobody reviews an app that has no store
};
