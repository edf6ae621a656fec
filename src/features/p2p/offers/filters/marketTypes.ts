import { getServerEnvFromStore } from '@/core/env';
import type { OfferType } from '../records';

/** What the address of a market says behind the coin and the country, such as "buy", "sell-via-momo" or "gift-card". */
type MarketType = string | undefined;

export const GIFT_CARDS = 'Gift Cards';
export const EVERYWHERE = 'global';

/** What the reader wants to do there. */
export const sideOf = (type: MarketType): OfferType => (type?.startsWith('sell') ? 'sell' : 'buy');
export const isGiftCardMarket = (type: MarketType) => type?.includes('gift-card') ?? false;
/** Dollars and gift cards are the same in every country. */
export const isWorldMarket = (type: MarketType) =>
  type === 'buy-via-usd' || type === 'sell-via-usd' || isGiftCardMarket(type);

/** The same market from the other side. */
export function withSide(type: MarketType, side: OfferType) {
  if (type === 'gift-card') return `${side}-via-gift-card`;
  return type?.includes('-via-') ? type.replace(/^(buy|sell)/, side) : side;
}

const slugOf = (name: string) => name.toLowerCase().replace(/[\s_./&]+/g, '-');

/** Methods by the word that stands for them in addresses: "viettel-money" → "Viettel Money". */
export const paymentMethodsBySlug = () =>
  Object.fromEntries(
    getServerEnvFromStore('offer_payment_methods', [])
      .filter(({ name }) => name !== GIFT_CARDS)
      .map(({ name }) => [slugOf(name), name]),
  );

const giftCardSlug = (name: string) => `${slugOf(name)}-gift-card`;
/** "google-play-gift-card" → "Google Play" */
export const giftCardTypesBySlug = () =>
  Object.fromEntries(getServerEnvFromStore('gift_card_type_list', []).map(name => [giftCardSlug(name), name]));

interface GiftCardMarket {
  type: 'buy-via-gift-card' | 'sell-via-gift-card';
  giftCardTypes: string[];
}

/** The market of these gift cards. An address names one kind or all of them. */
export function formatP2pGcUrl({ type, giftCardTypes }: GiftCardMarket) {
  const [only] = giftCardTypes;
  return only && giftCardTypes.length === 1 ? type.replace('gift-card', giftCardSlug(only)) : type;
}

export interface MarketFilter {
  countryCode: string;
  paymentMethods: string[];
  giftCardTypes: string[];
}

/** The address of what somebody chose to see, so that it can be shared: its type, and its query. */
export function marketOf(side: OfferType, { countryCode, paymentMethods, giftCardTypes }: MarketFilter) {
  if (paymentMethods.includes(GIFT_CARDS)) {
    return { type: formatP2pGcUrl({ type: `${side}-via-gift-card`, giftCardTypes }), query: {} };
  }
  const isAnyMethod = paymentMethods.includes('all');
  if (countryCode === EVERYWHERE && isAnyMethod) return { type: `${side}-via-usd`, query: {} };
  const [method] = paymentMethods;
  const slug = Object.entries(paymentMethodsBySlug()).find(([, name]) => name === method)?.[0];
  const isHere = countryCode === getServerEnvFromStore('current_country');
  const isNamedByType = isHere && paymentMethods.length === 1 && slug;
  return {
    type: isNamedByType ? `${side}-via-${slug}` : side,
    query: {
      ...(!isHere && { country_code: countryCode }),
      ...(!isAnyMethod && !isNamedByType && { payment_methods: paymentMethods.join(',') }),
    },
  };
}
