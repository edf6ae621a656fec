import { action } from '@/core/store/action';

/** The reader has seen a warning; the payload says to the server which one. */
export const markWarningAsSeen = action<object>('vantorix/pre-trade-warnings/MARK_WARNING_AS_SEEN');
