/*
 * Picks the offers that a reader gets to see, and puts them in order. `findOffers` narrows the
 * book step by step: first by side and coin, then by country, by whether the offer is open and by
 * who blocks whom, and last by presence and way to pay. The scope decides how far this goes: `my`
 * stops after the first step, and `personal` skips the last. `findBestOffers` builds on the public
 * list and keeps what takes a given amount.
 */
import Big from 'big.js';
import type { OfferRecord } from '@/features/p2p/offers/records';
import type { Sandbox } from '../../core/sandbox';
import type { SandboxUser } from '../../core/users';
import { marketPrices } from '../../market';
import { offerBook, type PublishedOffer } from './offerBook';
import { knownTraders } from './traders';

/** A list in an address: `name[]=a&name[]=b`. */
type Listed<Name extends string> = Partial<Record<`${Name}[]`, string | string[]>>;

export type OfferQuery = Partial<
  Record<
    | 'scope'
    | 'offer_type'
    | 'coin_currency'
    | 'country_code'
    | 'username'
    | 'offline'
    | 'page'
    | 'per_page'
    | 'amount'
    | 'currency',
    string
  >
> &
  Listed<'payment_methods'> &
  Listed<'gift_card_types'>;

/**
 * A name that occurs once in the address arrives as a string, a repeated one as an array; both
 * become an array here.
 */
const listOf = (value?: string | string[]) => (value === undefined ? [] : [value].flat());

/** Everything by which the offer can be paid: its methods, and the banks behind a transfer. */
const waysOf = ({ payment_method, payment_info = [] }: OfferRecord) => [
  ...payment_method.split('|||'),
  ...(payment_method === 'p2p_banking' ? ['local_bank'] : []), // to whoever pays it is a bank like any other
  ...payment_info.flatMap(({ options = [] }) => options.flatMap(one => one.bank_name ?? [])),
];

/**
 * No wanted method, or `all` among them, lets every offer through. Otherwise one match is enough.
 * Card types narrow the choice further only where gift cards are the offer's sole method.
 */
function canBePaidBy({ record }: PublishedOffer, query: OfferQuery) {
  const wanted = listOf(query['payment_methods[]']);
  if (wanted.length === 0 || wanted.includes('all')) return true;
  if (!waysOf(record).some(way => wanted.includes(way))) return false;
  const cards = listOf(query['gift_card_types[]']);
  const offered = record.gift_card_type?.split('|||') ?? [];
  return record.payment_method !== 'Gift Cards' || cards.length === 0 || offered.some(card => cards.includes(card));
}

/** The best price first, compared in dollars: a list may hold several countries. */
function byPrice(sandbox: Sandbox) {
  const offers = offerBook(sandbox);
  const market = marketPrices(sandbox);
  const dollars = (offer: PublishedOffer) =>
    offers.prices(offer).withFee.times(market.fiatUsd(offer.record.currency)).toNumber();
  // Prices of buying offers are negated, so one ascending sort serves both sides: 90 and 100
  // become -90 and -100, and the buyer who pays 100 comes first. Each price is worked out once,
  // before sorting.
  return (found: PublishedOffer[]) =>
    found
      .map(offer => ({ offer, price: dollars(offer) * (offer.record.offer_type === 'buy' ? -1 : 1) }))
      .sort((one, other) => one.price - other.price)
      .map(({ offer }) => offer);
}

const isKindOf = ({ record }: PublishedOffer, query: OfferQuery) =>
  (!query.offer_type || record.offer_type === query.offer_type) &&
  (!query.coin_currency || record.coin_currency === query.coin_currency.toLowerCase());

export function findOffers(sandbox: Sandbox, query: OfferQuery, reader?: SandboxUser): PublishedOffer[] {
  const offers = offerBook(sandbox);
  const traders = knownTraders(sandbox);
  const kind = offers.all().filter(offer => isKindOf(offer, query));
  // What somebody looks for in the market says nothing about their own offers.
  if (query.scope === 'my') return kind.filter(({ owner }) => owner === reader).reverse();

  const here = ({ record }: PublishedOffer) =>
    !query.country_code || query.country_code === 'global' || record.country_code === query.country_code.toLowerCase();
  const keepsAway = (one: SandboxUser, other: SandboxUser) =>
    traders.historyOf(one.id).blocked.has(other.record.username);
  // A block works both ways: neither side sees the other's offers. Without a reader there is
  // nobody to compare.
  const seesOwner = ({ owner }: PublishedOffer) => !reader || !(keepsAway(reader, owner) || keepsAway(owner, reader));
  const open = kind.filter(offer => here(offer) && offers.isOpen(offer) && seesOwner(offer));
  const sorted = byPrice(sandbox);
  if (query.scope === 'personal') return sorted(open.filter(({ owner }) => owner.record.username === query.username));

  // Without `offline` both kinds are shown; `false` leaves those that are attended, any other
  // value those that are not.
  const isPresent = (offer: PublishedOffer) =>
    query.offline === undefined || offers.isAttended(offer) === (query.offline === 'false');
  return sorted(open.filter(offer => isPresent(offer) && canBePaidBy(offer, query)));
}

/** Offers of others that take this amount whole. It is in coins, unless `currency` names the offer's money. */
export function findBestOffers(sandbox: Sandbox, query: OfferQuery, reader?: SandboxUser) {
  // Limits are in coins, so money is divided by the price with fee first: 1000 at a price of 500
  // is 2 coins, which must lie between the least and the most, both included.
  const takes = (offer: PublishedOffer) => {
    const { record } = offer;
    const isMoney = query.currency?.toUpperCase() === record.currency;
    const amount = new Big(query.amount || 0);
    const coins = isMoney ? amount.div(offerBook(sandbox).prices(offer).withFee) : amount;
    // An offer can't give more than its total, even where its maximum is higher: with a maximum of
    // 5 and a total of 3, the most is 3.
    const most = new Big(record.max_amount).lt(record.total_amount) ? record.max_amount : record.total_amount;
    return coins.gte(record.min_amount) && coins.lte(most);
  };
  // The scope comes after the spread so that it replaces whatever the query asked for.
  const found = findOffers(sandbox, { ...query, scope: 'public' }, reader);
  return found.filter(offer => offer.owner !== reader && takes(offer));
}
