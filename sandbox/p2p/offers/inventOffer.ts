/*
 * Makes up one offer for a given owner from a wish that names country, coin, side and rank. The
 * way to pay is drawn first, since it moves the price; price, amounts and texts follow, and last
 * the account where a seller is paid. Chance comes only from the Random that the caller hands in,
 * so the order of the draws shapes the result. Nothing is stored here: the offer book adds owner
 * and id on publishing.
 */
import Big from 'big.js';
import { offer } from '@/features/p2p/offers/example';
import type { OfferRecord, OfferType } from '@/features/p2p/offers/records';
import type { Random } from '../../core/random';
import type { SandboxUser } from '../../core/users';
import { coinCurrencyConfig, coinSettings } from '../../environment/coins';
import { countries } from '../../environment/countries';
import type { Market } from '../../market/market';
import { accountFieldsOf, taxRatioOf, tradingSettings } from '../settings';
import type { PublishedOffer } from './offerBook';
import { termsOf } from './people';

export interface Wish {
  country: string;
  coin: string;
  side: OfferType;
  /** How many have a better price already. */
  rank: number;
}

/**
 * Takes neighbours from a random start and wraps around at the end: of five items, start 4 and
 * count 3 give those at 4, 0 and 1. The count is capped at the length, so no place is taken twice.
 */
const some = <Item>(random: Random, items: readonly Item[], most: number) => {
  const count = Math.min(random.between(1, most), items.length);
  const from = random.between(0, items.length - 1);
  return Array.from({ length: count }, (_, at) => items[(from + at) % items.length] as Item);
};

type Payment = Pick<OfferRecord, 'payment_method' | 'payment_info' | 'bank_name' | 'gift_card_type'> & {
  /** What it adds to the price, or takes off it. */
  dearer: number;
};

function bankTransfer(country: string, random: Random): Payment {
  const banks = some(random, countries[country]?.banks ?? [], 3);
  const payment_info = [{ payment_method: 'local_bank', options: banks.map(bank_name => ({ bank_name })) }];
  return { payment_method: 'local_bank', payment_info, bank_name: banks[0], dearer: 0 };
}

function payment({ country, coin }: Wish, random: Random): Payment {
  const { paymentServices = [], fiatToken } = countries[country] ?? {};
  // The country's own token is paid by bank transfer, without a draw. For other coins the draw is
  // split at 0.55, 0.82 and 0.92 into bank, services, token wallet and gift cards; a country
  // without a token has gift cards from 0.82 on.
  const kind = coin === fiatToken ? 0 : random.next();
  if (kind < 0.55) return bankTransfer(country, random);
  const none = { bank_name: undefined };
  if (kind < 0.82) {
    const services = some(random, paymentServices, 2);
    const payment_info = services.map(payment_method => ({ payment_method }));
    return { ...none, payment_method: services.join('|||'), payment_info, dearer: 0.001 };
  }
  if (kind < 0.92 && fiatToken) {
    return {
      ...none,
      payment_method: 'fiat_wallet',
      payment_info: [{ payment_method: 'fiat_wallet' }],
      dearer: -0.0005,
    };
  }
  const cards = some(random, tradingSettings.gift_card_type_list ?? [], 3);
  const payment_info = [{ payment_method: 'Gift Cards', options: cards.map(gift_card_type => ({ gift_card_type })) }];
  return { ...none, payment_method: 'Gift Cards', payment_info, gift_card_type: cards.join('|||'), dearer: 0.06 };
}

/** Most prices follow the market. Some owners name a price that stays, or how far theirs is from the market's. */
function price({ country, coin, side, rank }: Wish, dearer: number, market: Market, random: Random) {
  const isToken = coin === countries[country]?.fiatToken;
  const chance = isToken ? 0 : random.next();
  // The best offer is what the exchange names as the market's price: nobody reads a price that they cannot have.
  const isBest = rank === 0 && dearer < 0.01 && !isToken;
  // The share by which the price is worse for whoever takes the offer. Rank 2 with chance 0.5 and
  // dearer 0.001 gives 0.0005 + 0.0018 + 0.0006 + 0.001 = 0.0039, so a factor of 1.0039 for a
  // seller and 0.9961 for a buyer. Chance can outweigh one step of rank, so neighbours may swap
  // places.
  const away = isToken ? rank * 0.002 : isBest ? 0 : 0.0005 + rank * 0.0009 + chance * 0.0012 + dearer;
  const factor = new Big((1 + (side === 'sell' ? away : -away)).toFixed(5));
  if (isToken) return { price: null, fixed_coin_price: factor.toFixed() };

  const kind = random.next();
  if (kind < 0.15) return { price: null, margin: factor.toFixed() };
  const fee = tradingSettings.original_trading_fee ?? 0;
  const taken = market.adsRate(country, coin, side === 'sell' ? 'ask' : 'bid').times(factor);
  // The owner's price before the fee, which the offer book puts on again. With a fee of 0.01, a
  // seller's 101 is kept as 100 and shown as 101.
  const own = taken.div(side === 'sell' ? 1 + fee : 1 - fee);
  // A multiple of the coin's dollar price. The best offer keeps sixteen digits, because the tests
  // compare it with the market's rate to eight decimals.
  if (isBest) return { price: own.div(market.usd(coin)).prec(16).toFixed() };
  if (kind < 0.22) return { price: null, fixed_coin_price: own.prec(6).toFixed() };
  return { price: own.div(market.usd(coin)).prec(8).toFixed() };
}

/** How many coins, from what they are worth in dollars. */
function amounts(coin: string, side: OfferType, market: Market, random: Random) {
  const digits = coinCurrencyConfig.precision_digits?.[coin] ?? 2;
  const most = random.pick([150, 400, 900, 2000, 5000, 12000]);
  const coins = (dollars: number, places = 2) =>
    new Big(dollars).div(market.usd(coin)).prec(places).round(digits).toFixed();
  // Keeps smallest, largest and whole in order: a smallest of 50 dollars against a largest of 150
  // is cut to 30, and the whole is the largest times at least 1.
  return {
    min_amount: coins(Math.min(random.pick([5, 10, 20, 50]), most / 5), 1),
    max_amount: coins(most),
    total_amount: coins(most * random.pick(side === 'sell' ? [1, 1.5, 2.5] : [1, 2, 4])),
  };
}

/** Where the owner is paid for what they sell. */
function account(owner: SandboxUser, record: Omit<Payment, 'dearer'>, random: Random): Record<string, string> {
  const digits = (length: number) => Array.from({ length }, () => random.between(0, 9)).join('');
  if (record.payment_method === 'local_bank') {
    // Eleven digits are drawn for every country and then cut to ten for ng, so that the cut does
    // not shift later draws.
    return {
      bank_name: record.bank_name ?? '',
      bank_account_number: digits(11).slice(0, owner.record.country_code === 'ng' ? 10 : 11),
      bank_account_name: owner.record.name?.toUpperCase() ?? '',
    };
  }
  if (record.payment_method === 'Gift Cards') return { gift_card_type: record.gift_card_type ?? '' };
  if (record.payment_method === 'fiat_wallet') return {};
  const known: Record<string, string> = {
    bank_name: random.pick(countries[owner.record.country_code ?? '']?.banks ?? ['']),
    document_id_number: digits(8),
    phone_number: phoneNumberIn(owner.record.country_code, digits(9)),
    alipay_email: `${owner.record.username}@example.com`,
  };
  return Object.fromEntries(accountFieldsOf(record.payment_method).map(field => [field, known[field] ?? '']));
}

/** How mobile numbers of a country begin; eight digits follow. */
const prefixes: Record<string, string> = { ng: '080', in: '98', ve: '041', ph: '091', la: '020', gb: '077', ke: '07' };
/**
 * Nine digits come in and the first is dropped: 123456789 in ng becomes 08023456789.
 */
const phoneNumberIn = (country = '', digits: string) => `${prefixes[country] ?? '08'}${digits.slice(1)}`;

/** An offer that this trader could well have written. */
export function inventOffer(
  owner: SandboxUser,
  wish: Wish,
  market: Market,
  random: Random,
): Omit<PublishedOffer, 'owner'> {
  const { country, coin, side } = wish;
  // Splits dearer off, so that it moves the price but stays out of the record.
  const { dearer, ...way } = payment(wish, random);
  const banks = way.payment_info?.[0]?.options?.flatMap(one => one.bank_name ?? []) ?? [];
  // Fields take their draws from top to bottom; moving one that uses random changes which offers a
  // seed gives.
  const record = offer({
    offer_type: side,
    coin_currency: coin,
    currency: countries[country]?.currency,
    country_code: country,
    reference_exchange: coinSettings.default_exchanges?.[coin],
    ...price(wish, dearer, market, random),
    ...amounts(coin, side, market, random),
    ...way,
    payment_descriptions: banks.join(', '),
    payment_time: random.pick([15, 15, 30, 45]),
    terms_of_trade: random.pick(termsOf(side, way.payment_method)),
    auto_reply_message: '',
    tags: random.next() < 0.4 ? some(random, tradingSettings.all_offer_tags ?? [], 2) : [],
    tds_deduction_ratio: taxRatioOf({ offer_type: side, country_code: country }),
  });
  return {
    record,
    payment_details: side === 'sell' ? account(owner, way, random) : {},
    allow_user_level_from: random.next() < 0.1 ? 2 : 0,
  };
}
