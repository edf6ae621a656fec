import type { FastifyRequest } from 'fastify';
import type { OfferRecord } from '@/features/p2p/offers/records';
import { accountSafety } from '../account/accountSafety';
import { proofs } from '../account/proofs';
import { said } from '../core/languages';
import { signedIn } from '../core/sandbox';
import { service } from '../core/service';
import { offerBook, type PublishedOffer } from './offers/offerBook';

type Details = Record<string, unknown>;

/** These say how somebody pays, or what an account is kept under, not who gets the money. */
const NO_PLACES = ['id', 'payment_method', 'gift_card_type', 'country_code'];

const detailsOf = (account: Details) =>
  Object.entries(account).flatMap(([field, value]) => {
    const text = String(value ?? '').trim();
    return text && !NO_PLACES.includes(field) ? [[field, text] as const] : [];
  });

/** The same number at another bank is somebody else's account. */
const placesOf = ({ payment_info }: Partial<OfferRecord>, account: Details) => [
  account,
  ...(payment_info ?? []).flatMap(({ options = [] }) => options.map(({ bank_name }) => ({ ...account, bank_name }))),
];

/**
 * Where people want buyers' money to go. It doesn't come back from there: whoever just sits at an open browser could have it
 * sent to themselves, so a new account needs its owner's code, as a withdrawal does.
 */
export const receivingAccounts = service(sandbox => {
  const proven = new Map<number, Details[]>();
  const offered = ({ record, payment_details }: PublishedOffer) => placesOf(record, payment_details);

  return {
    demand(request: FastifyRequest, account: Details, offer: Partial<OfferRecord> = {}) {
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
      if (news.length === 0) return;

      const names = news.map(place =>
        detailsOf(place)
          .flatMap(([field, text]) => (field.endsWith('_url') ? [] : [text]))
          .join(' '),
      );
      const places = names.join(', ').slice(0, 200);
      const wish = said(`Be paid at ${places}`, `Nhận tiền vào ${places}`);
      const isTrusted = proofs(sandbox).isKnown(request);
      proofs(sandbox).demand(request, wish);
      proven.set(user.id, [...(proven.get(user.id) ?? []), ...news]);
      if (isTrusted)
        accountSafety(sandbox).tell(
          user,
          `${wish} ${said('from a device that you trust', 'từ một thiết bị bạn tin cậy')}`,
        );
    },
  };
});
