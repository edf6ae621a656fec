import type { OfferErrors } from '../../rules';

export type Step = 1 | 2 | 3;

/** What each step asks for, by the names of the offer. */
export const FIELDS_OF_STEP: Record<Step, (keyof OfferErrors)[]> = {
  1: ['payment_method', 'payment_details'],
  2: ['fixed_coin_price', 'price', 'margin', 'total_amount', 'min_amount', 'max_amount'],
  3: ['terms_of_trade'],
};

export const touchedIn = (steps: Step[]) =>
  Object.fromEntries(steps.flatMap(step => FIELDS_OF_STEP[step]).map(field => [field, true]));
