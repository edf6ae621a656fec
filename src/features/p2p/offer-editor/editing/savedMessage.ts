import { translate } from '@/i18n';
import type { SavedOffer } from '../records';

/** What is said of an offer that was saved or published. Limits against money laundering may have changed it. */
export function savedMessage(what: 'created' | 'updated', { aml_adjustment }: SavedOffer) {
  const done = `offer_offer_${what}_successfully` as const;
  if (aml_adjustment === 'amount_reduced') return translate(`${done}_and_adjusted`);
  return translate(aml_adjustment === 'offer_disabled' ? `${done}_and_disabled_due_to_aml` : done);
}
