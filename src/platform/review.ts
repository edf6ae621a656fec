import * as StoreReview from 'expo-store-review';
import { Linking, Platform } from 'react-native';
import { crashReports } from './crashReports';
import type { ReviewService } from './records';
import { settings } from './settings';

export const { openStorePage, rateInAppReview }: ReviewService = {
  async openStorePage() {
    await Linking.openURL(
      Platform.OS === 'ios'
        ? `https://apps.apple.com/app/id${settings.IOS_APP_ID}`
        : 'market://details?id=com.vantorix.vantorix',
    );
  },
  async rateInAppReview() {
    try {
      if (await StoreReview.isAvailableAsync()) await StoreReview.requestReview();
      else await openStorePage();
    } catch (error) {
      crashReports.exception(error);
    }
  },
};
