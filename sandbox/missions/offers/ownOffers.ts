/*
 * Lets signed-in people list, create, edit and remove their own mission offers. Bodies pass
 * through checked before they reach the mission book, which looks after places and money. Where a
 * request may commit new money, a proof is demanded before the book is touched. A new offer then
 * attracts the exchange's own people, and a changed one is announced to those who have its page
 * open.
 */
import Big from 'big.js';
import type { FastifyRequest } from 'fastify';
import type { MissionOfferChanges, MissionOfferFields } from '@/features/missions/records';
import { proofs } from '../../account/proofs';
import { said } from '../../core/languages';
import { type PageQuery, pageOf } from '../../core/paging';
import { refuse } from '../../core/refuse';
import { type SandboxFeature, signedIn } from '../../core/sandbox';
import { checked } from './checked';
import { inhabitants } from './inhabitants';
import { missionBook } from './missionBook';
import { isOpen } from './offeredMission';
import { offerNews } from './offerNews';

const PATH = '/api/v1/my_mission_offers';
type Id = { Params: { id: string } };
/** `country_codes[]=vn`, once or several times. */
type Countries = { 'country_codes[]'?: string | string[] };

/** What somebody offers to others. */
export const ownOffers: SandboxFeature = sandbox => {
  const { api, clock } = sandbox;
  const book = missionBook(sandbox);

  /** From here on the money goes to whoever does the work, even if nobody looks at it. */
  function askForCode(request: FastifyRequest, { price, total_slots }: MissionOfferFields) {
    // The most it can cost with all places filled: 2.5 for 4 people reads as "10 USDT".
    const most = `${new Big(price).times(total_slots).toFixed()} USDT`;
    proofs(sandbox).demand(request, said(`Pay up to ${most} for a mission`, `Trả tối đa ${most} cho một nhiệm vụ`));
  }

  api.get<{ Querystring: PageQuery & Countries }>(PATH, async request => {
    const user = signedIn(request);
    // Gives a list in each case: no parameter becomes [], a single "vn" becomes ["vn"], and
    // several stay as they are.
    const wanted = [request.query['country_codes[]'] ?? []].flat();
    // Without a filter everything matches, and so does an offer without countries, which is meant
    // for all of them.
    const isWanted = (codes: string[]) => !wanted.length || !codes.length || codes.some(code => wanted.includes(code));
    const own = book.all().filter(({ owner, facts }) => owner === user && isWanted(facts.country_codes));
    const { items, meta } = pageOf(own, request.query);
    return { my_mission_offers: items.map(one => book.read(one, user)), meta };
  });
  api.post<{ Body: MissionOfferFields }>(PATH, async request => {
    const user = signedIn(request);
    if (!user.record.mission_offer_create_enabled)
      refuse("You can't offer missions yet.", 'Bạn chưa thể tạo nhiệm vụ.');
    const fields = checked(request.body, clock.now());
    askForCode(request, fields);
    const offer = book.publish(user, fields);
    // Comes after publish, because these people look at the stored offer and start or apply a few
    // seconds later.
    inhabitants(sandbox).come(offer);
    return book.read(offer, user);
  });
  api.get<Id>(`${PATH}/:id/edit`, async request => {
    const user = signedIn(request);
    return book.read(book.own(user, request.params.id), user);
  });
  api.put<Id & { Body: MissionOfferChanges }>(`${PATH}/:id`, async request => {
    const user = signedIn(request);
    if (!user.record.mission_offer_edit_enabled)
      refuse("You can't change missions.", 'Bạn không thể thay đổi nhiệm vụ.');
    const offer = book.own(user, request.params.id);
    const { new_total_slots: total_slots, ...fields } = request.body;
    const { price } = offer.facts;
    // The price comes from the offer and the places from new_total_slots, whatever price or
    // total_slots the body holds.
    const changed = checked({ ...fields, price, total_slots }, clock.now());
    // More places cost more, and an offer that is over has had its free places released, so
    // extending it sets money aside again. Going from 4 places to 2 while it is open asks for
    // nothing.
    if (changed.total_slots > offer.facts.total_slots || !isOpen(offer.facts, clock.now()))
      askForCode(request, changed);
    book.change(offer, changed);
    // book.change calls no listeners, so the news has to be sent from here.
    offerNews(sandbox).tell(offer);
    return book.read(offer, user);
  });
  api.delete<Id>(`${PATH}/:id`, async request => {
    book.remove(book.own(signedIn(request), request.params.id));
    return true;
  });
};
