import { action } from '@/core/store/action';

/** The user has gone to review the app. */
export const rateApp = action('vantorix/rate-our-app/RATE_APP');
