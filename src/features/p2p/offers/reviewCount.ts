import type { FeedbackSummary } from './records';

/** How many have judged a trader, with or without words. */
export const reviewCount = ({ positive, neutral, negative }: FeedbackSummary) => positive + neutral + negative;
