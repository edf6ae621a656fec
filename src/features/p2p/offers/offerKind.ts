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
