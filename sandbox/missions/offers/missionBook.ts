/*
 * Keeps offers, the missions taken from them and the money of their owners in step. Publishing,
 * changing, removing and moving all lead to setAside, which works out what an offer can still cost
 * and freezes or frees the difference. Starting doesn't need it, because the free places of an
 * open offer are covered already. Timers on the sandbox clock free money when an offer ends,
 * cancel late missions and complete those that nobody reviews. Listeners hear of a start or a move
 * last, when status and money are settled.
 */
import Big from 'big.js';
import type { MissionOffer, MissionOfferFields, MissionStatus } from '@/features/missions/records';
import { said } from '../../core/languages';
import { refuse } from '../../core/refuse';
import { Refusal } from '../../core/sandbox';
import { service } from '../../core/service';
import type { SandboxUser } from '../../core/users';
import { isAtWork, isOpen, type OfferedMission, placesOf, type TakenMission } from './offeredMission';
import { startedMission } from './startedMission';

const COIN = 'usdt';
/** In seconds. Whoever has done the work is paid, also when nobody looks at it. */
const TIME_TO_REVIEW = 7 * 24 * 3600;

const notFound = () => new Refusal(404, said("We can't find this mission.", 'Không tìm thấy nhiệm vụ này.'));

/** Who offers which missions, who does them, and the money for it: set aside from the start, paid for accepted work. */
export const missionBook = service(sandbox => {
  const { clock, ledger } = sandbox;
  const offers: OfferedMission[] = [];
  const missions: TakenMission[] = [];
  const missionListeners: ((mission: TakenMission) => void)[] = [];
  // The last id given out. The length of offers wouldn't do, because remove shortens that list and
  // an id could come twice.
  let lastOffer = 0;

  /** Exactly what the offer can still cost stays set aside in its owner's wallet. */
  function setAside(offer: OfferedMission, facts = offer.facts) {
    const { owner, aside } = offer;
    const { atWork, completed } = placesOf(offer);
    // While the offer is open, each place that isn't completed may still cost its price;
    // afterwards just the people at work can. With 4 places at 2.5, one completed and one at work,
    // that makes 3 × 2.5 = 7.5, and later 1 × 2.5 = 2.5.
    const people = isOpen(facts, clock.now()) ? facts.total_slots - completed : atWork;
    // An offer that isn't in the list wants 0. So publish adds it before calling this, and remove
    // takes it out first to get everything back.
    const wanted = new Big(facts.price).times(offers.includes(offer) ? people : 0);
    const more = wanted.minus(aside);
    const cause = { type: 'mission', ref: String(facts.id) };
    if (more.gt(0)) {
      // Played owners are given the missing amount first. Others have to cover it themselves, and
      // if the freeze fails, offer.aside stays as it was.
      if (owner.played) ledger.deposit(owner.id, COIN, more, { type: 'deposit' });
      ledger.freeze(owner.id, COIN, more, cause);
    } else if (more.lt(0)) ledger.unfreeze(owner.id, COIN, more.abs(), cause);
    offer.aside = wanted;
  }
  // A change adds a timer and leaves the old one running. If the old one comes too early, setAside
  // looks at the expiry as it is then and finds nothing to free.
  const freeWhenOver = (offer: OfferedMission) =>
    void clock.after(Date.parse(offer.facts.expired_at) - clock.now(), () => setAside(offer));

  const told = (mission: TakenMission) => {
    for (const listener of missionListeners) listener(mission);
    return mission;
  };

  /** Whoever has handed in their work is not late any more. */
  function endWhenLate(mission: TakenMission) {
    // Remembered for the comparison below: after changes_requested there is a new deadline with
    // its own timer, and the old timer then does nothing.
    const due = mission.facts.submission_deadline_timestamp;
    clock.after(due * 1000 - clock.now(), () => {
      const { status, submission_deadline_timestamp } = mission.facts;
      if (isAtWork(mission) && status !== 'reviewing' && submission_deadline_timestamp === due)
        book.move(mission, 'cancelled');
    });
  }

  function acceptWhenForgotten(mission: TakenMission) {
    const due = clock.seconds() + TIME_TO_REVIEW;
    mission.facts.review_deadline_timestamp = due;
    clock.after(TIME_TO_REVIEW * 1000, () => {
      // move clears or replaces this deadline, so a mission that was decided in the meantime isn't
      // paid twice.
      if (mission.facts.review_deadline_timestamp === due) book.move(mission, 'completed');
    });
  }

  const book = {
    /** Newest first. */
    all: () => [...offers].reverse(),
    find(id: string | number) {
      // Ids from a path are strings: "12" finds 12, while a word becomes NaN, equals no id and
      // ends in the 404.
      const found = offers.find(({ facts }) => facts.id === Number(id));
      if (!found) throw notFound();
      return found;
    },
    own(owner: SandboxUser, id: string | number) {
      const found = book.find(id);
      // Somebody else's offer gets the same answer as one that doesn't exist.
      if (found.owner !== owner) throw notFound();
      return found;
    },
    /** As this person finds it, or a stranger. */
    read(offer: OfferedMission, reader?: SandboxUser): MissionOffer {
      const { facts, owner, applications } = offer;
      const { atWork, completed } = placesOf(offer);
      return {
        ...facts,
        coin_currency: COIN,
        expired: !isOpen(facts, clock.now()),
        applications_count: applications.length,
        wip_count: atWork,
        completed_count: completed,
        username: owner.record.username,
        current_user_application: applications.find(({ applicant }) => applicant === reader)?.facts ?? null,
        current_user_mission_id: offer.missions.find(({ tasker }) => tasker === reader)?.facts.id ?? null,
      };
    },

    publish(owner: SandboxUser, fields: MissionOfferFields) {
      const facts = { ...fields, id: lastOffer + 1 };
      const offer: OfferedMission = { owner, facts, applications: [], missions: [], aside: new Big(0) };
      offers.push(offer);
      try {
        setAside(offer);
      } catch (error) {
        // The money couldn't be set aside, so the offer goes again. lastOffer hasn't moved yet,
        // and the next offer gets this id.
        offers.pop();
        throw error;
      }
      lastOffer += 1;
      freeWhenOver(offer);
      return offer;
    },
    change(offer: OfferedMission, fields: MissionOfferFields) {
      if (fields.total_slots < placesOf(offer).taken)
        refuse('More people than that have started already.', 'Đã có nhiều người bắt đầu hơn số này.');
      // The price stays, whatever the fields say, because missions already started carry it and
      // are paid by it.
      const facts = { ...fields, id: offer.facts.id, price: offer.facts.price };
      // Comes before the new facts are stored, so that the old ones stay in force if the owner
      // can't cover more places.
      setAside(offer, facts);
      offer.facts = facts;
      freeWhenOver(offer);
      return offer;
    },
    remove(offer: OfferedMission) {
      if (offer.missions.some(isAtWork))
        refuse('Someone is working on this mission.', 'Đang có người thực hiện nhiệm vụ này.');
      offers.splice(offers.indexOf(offer), 1);
      setAside(offer);
    },

    missions: () => missions,
    start(offer: OfferedMission, tasker: SandboxUser) {
      // Refuses before anything is stored. Missions stay in the list even when cancelled, so its
      // length gives a fresh id.
      const mission = startedMission(offer, tasker, missions.length + 1, clock.now());
      missions.push(mission);
      offer.missions.push(mission);
      const application = offer.applications.find(({ applicant }) => applicant === tasker);
      if (application) application.facts.last_mission_id = mission.facts.id;
      endWhenLate(mission);
      return told(mission);
    },
    /** It stands differently now. Completed work is paid in the same moment. */
    move(mission: TakenMission, status: MissionStatus) {
      const { offer, tasker, facts } = mission;
      if (status === 'completed') {
        const cause = { type: 'mission', ref: String(offer.facts.id) };
        ledger.settle(offer.owner.id, tasker.id, COIN, facts.price, cause);
        // The payment came out of the frozen money, and without this line setAside would try to
        // free it once more. From 10 aside at a price of 2.5, 7.5 remain, which is just what three
        // open places need.
        offer.aside = offer.aside.minus(facts.price);
      }
      facts.status = status;
      facts.review_deadline_timestamp = undefined;
      if (status === 'reviewing') acceptWhenForgotten(mission);
      if (status === 'changes_requested') {
        // They get the whole time once more.
        facts.submission_deadline_timestamp = Math.floor(clock.now() / 1000) + mission.hours * 3600;
        endWhenLate(mission);
      }
      // A cancelled place in an open offer stays covered for the next person; in one that is over,
      // its money goes back to the owner.
      setAside(offer);
      return told(mission);
    },
    /** Somebody started a mission, or it stands differently. */
    onMission: (listener: (mission: TakenMission) => void) => void missionListeners.push(listener),
  };
  return book;
});
