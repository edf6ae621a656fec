import { fiatAmountParts, joinAmount, type NumberTextOptions } from '@/core/amounts/amountText';
import { limitsInMoney } from '@/features/p2p/offers/offer-row/limitsInMoney';
import type { OfferRecord, OffersAnswer } from '@/features/p2p/offers/records';
import type { FiguresOf } from '../firstFigures';
import type { Reader } from '../visit';

type Said = Reader['said'];

/** More than a window shows. */
const ROWS = 10;

/** The first offers of the market that an address names. */
export const firstOffers: FiguresOf = async (reader, mode) => {
  const { country, serverEnv, ask, said } = reader;
  const { coinCurrencyConfig } = reader.env;
  if (!coinCurrencyConfig.p2p_coins?.includes(mode) || serverEnv.token_sale_enabled) return;
  const answer = await ask<OffersAnswer>('/api/v1/offers', {
    scope: 'public',
    offer_type: 'sell',
    coin_currency: mode,
    country_code: country,
  });
  if (!answer) return;
  const { offers, meta } = answer;
  const coin = coinCurrencyConfig.coin_names[mode] ?? mode.toUpperCase();
  const currency = (serverEnv.current_currency ?? '').toUpperCase();
  const count = String(meta?.total_items ?? offers.length);
  return () => ({
    template: 'firstOffers',
    coin,
    buy: said('Buy', 'Mua'),
    sell: said('Sell', 'Bán'),
    sellAddress: `/${mode}/${country}/sell`,
    title: said(`Buy ${coin} with ${currency}`, `Mua ${coin} bằng ${currency}`),
    count: said(`${count} offers, best price first`, `${count} quảng cáo, giá tốt trước`),
    offers: offers
      .slice(0, ROWS)
      .map(offer => ({ ...rowOf(offer, said), address: addressOf(offer, `/${mode}/${country}`) })),
  });
};

const addressOf = ({ id, canonical_name }: OfferRecord, market: string) =>
  `${market}/offers/${id}-${encodeURIComponent(canonical_name)}`;

/** An offer in the words of the app's own rows. */
function rowOf(offer: OfferRecord, said: Said) {
  const { username, currency, price_per_coin: price = '', trade_completion_time: time } = offer;
  const money = (amount: number | string, options?: NumberTextOptions) =>
    joinAmount(fiatAmountParts(amount, currency, { recalculatePrecicionIfZero: true, ...options }));
  const [min, max] = limitsInMoney(offer, Number(price));
  const whole = { stripInsignificantZeros: true };
  const range = `${money(min, whole)} – ${money(max, whole)} ${currency}`;
  const minutes = Math.max(Math.round((time ?? 0) / 60), 1);
  const feedback = offer.user_infos?.feedback_summary;
  const reviews = feedback ? feedback.positive + feedback.neutral + feedback.negative : 0;
  const count = reviews.toLocaleString('en');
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
    buy: said('Buy', 'Mua'),
    price: money(price, { coinCurrency: offer.coin_currency }),
    methods: methodsOf(offer, said),
    limits: said(`Limits: ${range}`, `Giới hạn: ${range}`),
    usually: said(`usually ${minutes} min`, `thường mất ${minutes} phút`),
    reviews: reviews
      ? said(`${feedback?.avg}% · ${count} reviews`, `${feedback?.avg}% · ${count} đánh giá`)
      : said('No reviews yet', 'Chưa có đánh giá'),
  };
}

const methodsOf = ({ payment_info = [], currency }: OfferRecord, said: Said) =>
  payment_info
    .flatMap(({ payment_method: way, options = [] }) => {
      if (way === 'fiat_wallet') return said(`${currency} wallet`, `Ví ${currency}`);
      const names = options.flatMap(one => one.bank_name ?? one.gift_card_type ?? []);
      return names.length > 0 ? names : way;
    })
    .join(', ');
