import type { OfferFormValues } from '../records';

/** What is wrong, in words, by the field that it stands at. Nothing is wrong when it is empty. */
export type OfferErrors = Partial<Record<Exclude<keyof OfferFormValues, 'payment_details'>, string>> & {
  payment_details?: Record<string, string>;
};
