import type { FastifyRequest } from 'fastify';
import type { OfferRecord } from '@/features/p2p/offers/records';
import { accountSafety } from '../account/accountSafety';
import { proofs } from '../account/proofs';
import { said } from '../core/languages';
import { signedIn } from '../core/sandbox';
import { service } from '../core/service';
import { marketPrices } from '../market';
import { offerBook, type PublishedOffer } from './offers/offerBook';
import { placeIn } from './placeIn';

type Details = Record<string, unknown>;

const detailsOf = (account: Details) =>
  Object.entries(placeIn(account)).flatMap(([field, value]) => {
    const text = String(value ?? '').trim();
    return text ? [[field, text] as const] : [];
  });

/** The same number at another bank is somebody else's account. A buyer names the banks that they pay from. */
const placesOf = (offer: OfferRecord | undefined, account: Details) => {
  const ways = (offer?.offer_type === 'sell' && offer.payment_info) || [];
  return [account, ...ways.flatMap(({ options = [] }) => options.map(({ bank_name }) => ({ ...account, bank_name })))];
};

const NOT_YET = said(
  "To protect you, you can't be paid at a new account yet, or sell far below the market price. Your wallet says from when you can.",
  'Để bảo vệ bạn, hiện chưa thể nhận tiền vào tài khoản mới hoặc bán với giá thấp hơn thị trường nhiều. Ví của bạn cho biết khi nào có thể.',
);

/** Of what coins are worth. Nobody who looks at the price sells for less. */
const CHEAP = 0.75;

/**
 * Where people want buyers' money to go, and for how much they sell. Whoever just sits at an open browser could have the
 * money sent to themselves, or the coins sold to a friend for next to nothing, and a buyer who has paid is in the right. So a
 * new account and a price far below the market's need their owner's code, as a withdrawal does.
 */
export const receivingAccounts = service(sandbox => {
  const proven = new Map<number, Details[]>();
  const priceIfCheap = (offer?: OfferRecord) => {
    if (!offer) return undefined;
    const market = marketPrices(sandbox);
    const { beforeFee } = offerBook(sandbox).prices({ record: offer });
    const { coin_currency: coin, currency } = offer;
    if (beforeFee.times(market.fiatUsd(currency)).gte(market.usd(coin).times(CHEAP))) return undefined;
    const [one, price] = [`1 ${coin.toUpperCase()}`, `${beforeFee.round(2).toFixed()} ${currency}`];
    return said(`Sell ${one} for ${price}`, `Bán ${one} với giá ${price}`);
  };
  const offered = ({ record, payment_details }: PublishedOffer) => placesOf(record, payment_details);

  return {
    /** `offer` is the one by which somebody sells: their own, or a buyer's that they take. */
    demand(request: FastifyRequest, account: Details, offer?: OfferRecord) {
      const user = signedIn(request);
      const own = offerBook(sandbox)
        .all()
        .filter(({ owner, record }) => owner === user && record.offer_type === 'sell');
      const known = [...(proven.get(user.id) ?? []), ...own.flatMap(offered)].map(one => new Map(detailsOf(one)));
      const isNew = (place: Details) => {
        const details = detailsOf(place);
        return details.length > 0 && !known.some(one => details.every(([field, text]) => one.get(field) === text));
      };
      const news = placesOf(offer, account).filter(isNew);
      const price = priceIfCheap(offer);
      if (news.length === 0 && !price) return;

      const names = news.map(place =>
        detailsOf(place)
          .flatMap(([field, text]) => (field.endsWith('_url') ? [] : [text]))
          .join(' '),
      );
      const places = names.join(', ').slice(0, 200);
      const payment = places && said(`Be paid at ${places}`, `Nhận tiền vào ${places}`);
      const wish = [price, payment].filter(Boolean).join('. ');
      const safety = accountSafety(sandbox);
      safety.checkMoneyMayLeave(user, NOT_YET);
      const isTrusted = proofs(sandbox).isKnown(request);
      proofs(sandbox).demand(request, wish);
      proven.set(user.id, [...(proven.get(user.id) ?? []), ...news]);
      if (isTrusted)
        safety.tell(user, `${wish} ${said('from a device that you trust', 'từ một thiết bị bạn tin cậy')}`);
    },
  };
});
