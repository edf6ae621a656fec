/** Pauses, resumes and ends a recurring buy, after its user has confirmed it. */
export { statusUpdatingFeature } from './feature';
export { RecurringBuyStatusSheet } from './RecurringBuyStatusSheet';
