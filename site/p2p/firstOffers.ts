/*
 * Loads the sell offers of one coin in one country and turns the first of them into words for a
 * template. firstOffers asks the API once and returns a function; the rows are only made when that
 * function is called, by rowOf and methodsOf for the texts and addressOf for the link. It gives
 * nothing where the coin has no such market, the token sale is on, or no answer comes.
 */
import { fiatAmountParts, joinAmount, type NumberTextOptions } from '@/core/amounts/amountText';
import { goesByCode } from '@/core/amounts/spokenName';
import { limitsInMoney } from '@/features/p2p/offers/offer-row/limitsInMoney';
import type { OfferRecord, OffersAnswer } from '@/features/p2p/offers/records';
import type { FiguresOf } from '../firstFigures';
import type { Reader } from '../visit';

type Say = Reader['say'];

/** More than a window shows. */
const ROWS = 10;

/** The first offers of the market that an address names. */
export const firstOffers: FiguresOf = async (reader, mode) => {
  const { country, market, serverEnv, ask, say } = reader;
  const { coinCurrencyConfig } = reader.env;
  // This stands before the question, so that an address without a market costs the API nothing.
  if (!coinCurrencyConfig.p2p_coins?.includes(mode) || serverEnv.token_sale_enabled) return;
  const answer = await ask<OffersAnswer>('/api/v1/offers', {
    scope: 'public',
    offer_type: 'sell',
    coin_currency: mode,
    country_code: country,
  });
  if (!answer) return;
  const { offers, meta } = answer;
  // A coin that goes by its code, or has no entry in coin_names, is shown as its code in capitals:
  // btc as BTC.
  const name = goesByCode(mode) ? undefined : coinCurrencyConfig.coin_names[mode];
  const coin = name ?? mode.toUpperCase();
  const currency = (serverEnv.current_currency ?? '').toUpperCase();
  // The total of the whole market where the answer tells it, not the number of rows: with 37
  // offers in all, ten are drawn and the count says 37.
  const count = String(meta?.total_items ?? offers.length);
  return () => ({
    template: 'firstOffers',
    coin,
    buy: say('buy'),
    sell: say('sell'),
    sellAddress: `/${mode}/${market}/sell`,
    title: say('market_buy', { coinName: coin, currency }),
    count: say('market_offers', { count }),
    offers: offers
      .slice(0, ROWS)
      .map(offer => ({ ...rowOf(offer, say), address: addressOf(offer, `/${mode}/${market}`) })),
  });
};

/**
 * Number 12 with the name "a b" in /btc/za gives /btc/za/offers/12-a%20b. The digits and the dash
 * have to stay, for oneOffer.ts reads the number by them.
 */
const addressOf = ({ id, canonical_name }: OfferRecord, market: string) =>
  `${market}/offers/${id}-${encodeURIComponent(canonical_name)}`;

/** An offer in the words of the app's own rows. */
function rowOf(offer: OfferRecord, say: Say) {
  // A missing price becomes an empty text, which Number turns into 0 for the limits.
  const { username, currency, price_per_coin: price = '', trade_completion_time: time } = offer;
  // The caller's options are spread last, so they win over the default.
  const money = (amount: number | string, options?: NumberTextOptions) =>
    joinAmount(fiatAmountParts(amount, currency, { recalculatePrecicionIfZero: true, ...options }));
  const [min, max] = limitsInMoney(offer, Number(price));
  const whole = { stripInsignificantZeros: true };
  const range = `${money(min, whole)} – ${money(max, whole)} ${currency}`;
  // Seconds become whole minutes, at least one: 90 gives 2, and 20 gives 1 instead of 0.
  const minutes = Math.max(Math.round((time ?? 0) / 60), 1);
  const feedback = offer.user_infos?.feedback_summary;
  const reviews = feedback ? feedback.positive + feedback.neutral + feedback.negative : 0;
  const count = reviews.toLocaleString('en');
  // The names of those that hold are joined into one text, such as "here verified new". An offer
  // is new when it has no completion time at all; a time of 0 is a number and doesn't count as
  // new.
  const marks = {
    here: offer.online_or_auto,
    verified: (offer.user_level ?? 0) >= 2,
    new: typeof time !== 'number',
    wallet: offer.payment_method === 'fiat_wallet',
  };
  return {
    marks: Object.entries(marks)
      .flatMap(([name, holds]) => (holds ? name : []))
      .join(' '),
    username,
    currency,
    buy: say('buy'),
    price: money(price, { coinCurrency: offer.coin_currency }),
    methods: methodsOf(offer, say),
    limits: `${say('ui_label', { label: say('offer_trade_limit') })} ${range}`,
    usually: say('offer_usually', { time: say('short_minutes', { count: minutes }) }),
    reviews: reviews ? say('offer_reviews', { percent: feedback?.avg, count }) : say('noFeedbacks'),
  };
}

/**
 * One way of paying may give several names: a bank transfer with two banks is listed as both. An
 * option with neither a bank nor a card type adds nothing, and a way without any names is shown by
 * its own key.
 */
const methodsOf = ({ payment_info = [], currency }: OfferRecord, say: Say) =>
  payment_info
    .flatMap(({ payment_method: way, options = [] }) => {
      if (way === 'fiat_wallet') return say('payment_method_fiat_wallet', { currency });
      const names = options.flatMap(one => one.bank_name ?? one.gift_card_type ?? []);
      return names.length > 0 ? names : way;
    })
    .join(', ');
