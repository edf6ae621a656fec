import { accountFieldsOf } from './accountFields';
import { accountProblems } from './accountProblem';

type Side = 'buy' | 'sell';

/** Whoever buys is paid nothing: they only say from which bank they pay, or with which card. */
const NAMED_BY_BUYERS = ['bank_name', 'gift_card_type'];

/** What the owner of an offer says about a payment method; `side` is what they do. */
export const detailsOf = (paymentMethod: string, countryCode: string, side: Side) =>
  accountFieldsOf(paymentMethod, countryCode).filter(field => side === 'sell' || NAMED_BY_BUYERS.includes(field));

interface Details {
  side: Side;
  countryCode: string;
  paymentMethod: string;
  values?: Record<string, string>;
}

/** What is wrong with the details of an offer, by their fields; empty when nothing is. */
export const validatePaymentDetails = ({ side, countryCode, paymentMethod, values = {} }: Details) =>
  accountProblems(detailsOf(paymentMethod, countryCode, side), values, countryCode);
