/** Asks for reviews of Vantorix itself. */
export { InAppReview } from './InAppReview';
export { RateAppContainer } from './RateAppContainer';
