import type { OfferRecord } from './records';

interface Payment {
  /** The ways to pay, where an offer has a list of them. */
  paymentInfo?: { payment_method?: string }[];
  paymentMethod?: string;
}

const isGiftCard = (method?: string) => method === 'Gift Cards';

/** Paid with gift cards, and with nothing else. */
export const isGiftCardOffer = ({ paymentInfo, paymentMethod }: Payment) =>
  paymentInfo ? paymentInfo.every(one => isGiftCard(one.payment_method)) : isGiftCard(paymentMethod);

/** For everybody, in dollars. */
export const isBuySellUsdOffer = ({ paymentInfo, paymentMethod, countryCode }: Payment & { countryCode?: string }) =>
  countryCode === 'global' &&
  (paymentInfo ? paymentInfo.every(one => !isGiftCard(one.payment_method)) : !isGiftCard(paymentMethod));

/** Done as it opens: the taker pays from the wallet. An owner who buys may have no money in theirs, and is waited for. */
export const isInstant = ({
  offer_type,
  payment_method,
}: Partial<Pick<OfferRecord, 'offer_type' | 'payment_method'>>) =>
  offer_type === 'sell' && payment_method === 'fiat_wallet';

/** Its owner's bank reports the payment, upon which the coin is released without them. */
export const releasesItself = ({
  offer_type,
  payment_method,
}: Partial<Pick<OfferRecord, 'offer_type' | 'payment_method'>>) =>
  offer_type === 'sell' && payment_method === 'p2p_banking';
