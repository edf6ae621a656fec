/*
 * Asks for a store rating in the phone's own dialog or opens the store page; both review calls
 * hand their failures to the crash reports, while openStorePage leaves its own to the caller.
 */
import * as StoreReview from 'expo-store-review';
import { Linking, Platform } from 'react-native';
import { crashReports } from './crashReports';
import type { ReviewService } from './records';
import { storePage } from './storePage';

export const { askForReview, openStorePage, rateInAppReview }: ReviewService = {
  async openStorePage() {
    await Linking.openURL(storePage(Platform.OS === 'ios'));
  },
  async askForReview() {
    try {
      if (await StoreReview.isAvailableAsync()) await StoreReview.requestReview();
    } catch (error) {
      crashReports.exception(error);
    }
  },
  async rateInAppReview() {
    try {
      // Awaited, so that a store page that fails to open ends in the catch below.
      if (await StoreReview.isAvailableAsync()) await StoreReview.requestReview();
      else await openStorePage();
    } catch (error) {
      crashReports.exception(error);
    }
  },
};
