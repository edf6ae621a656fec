import { displayCurrency } from '@/core/amounts';
import { pmTranslate } from '@/i18n';

/** A way to pay as people read it, where all offers are in one money. */
export const methodName = (method: string, currency: string) =>
  pmTranslate({ method, currency: displayCurrency(currency), withoutCurrency: true });
