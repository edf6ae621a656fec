/*
 * Keeps the rules for applications, while the applications themselves hang on their offer. One
 * begins as 'reviewing', can be corrected as long as it stays so, and is decided once; an approved
 * one allows reminders until it has a last_mission_id. decide and remind don't ask who is calling,
 * so callers get the application from toOffersOf first.
 */
import type { ApplicationStatus } from '@/features/missions/records';
import { missing, refuse } from '../../core/refuse';
import { service } from '../../core/service';
import type { SandboxUser } from '../../core/users';
import { missionBook } from './missionBook';
import { type Application, isOpen, type OfferedMission } from './offeredMission';

/**
 * In ms, between two reminders about the same application.
 */
const PATIENCE = 60_000;

type News = 'applied' | 'corrected' | 'decided' | 'reminded';

/** Who wants to do which mission, and what its owner said to that. */
export const applicationBook = service(sandbox => {
  const { clock } = sandbox;
  const listeners: ((application: Application, news: News) => void)[] = [];
  let lastId = 0;

  // Called after a change is made, so listeners see the new state. It hands the application back
  // for the caller to return.
  const told = (application: Application, news: News) => {
    for (const listener of listeners) listener(application, news);
    return application;
  };

  return {
    apply(offer: OfferedMission, applicant: SandboxUser, attachment_url: string) {
      if (!isOpen(offer.facts, clock.now())) refuse('This mission is over.', 'Nhiệm vụ này đã hết hạn.');
      if (offer.owner === applicant) refuse('This is your own mission.', 'Đây là nhiệm vụ của chính bạn.');
      const known = offer.applications.find(one => one.applicant === applicant);
      // There is at most one application for each person and offer. While it is 'reviewing', a
      // second try replaces the attachment and keeps the id; after a decision it is refused.
      if (known && known.facts.status !== 'reviewing') refuse('You have applied already.', 'Bạn đã ứng tuyển rồi.');
      if (known) {
        known.facts.attachment_url = attachment_url; // the first was the wrong one
        return told(known, 'corrected');
      }
      lastId += 1;
      const { username } = applicant.record;
      const facts = { id: lastId, status: 'reviewing', username, attachment_url, last_mission_id: null } as const;
      const application: Application = { offer, applicant, facts };
      offer.applications.push(application);
      return told(application, 'applied');
    },
    /** Nobody decides about those who applied to others. */
    toOffersOf(owner: SandboxUser, id: string) {
      // Only this owner's offers are searched, so somebody else's application is refused in the
      // same words as an id that doesn't exist.
      const all = missionBook(sandbox)
        .all()
        .flatMap(offer => (offer.owner === owner ? offer.applications : []));
      const found = all.find(({ facts }) => facts.id === Number(id));
      if (!found) missing('There is no such application.', 'Không có đơn ứng tuyển này.');
      return found;
    },
    /** Once for each: whoever has been chosen may rely on it. */
    decide(application: Application, status: ApplicationStatus) {
      const { facts } = application;
      // Approving twice gives the same answer and tells nobody again. Approving after a rejection
      // gets past this line and is refused by the next.
      if (facts.status === status) return application;
      if (facts.status !== 'reviewing') refuse('You have decided already.', 'Bạn đã quyết định rồi.');
      facts.status = status;
      return told(application, 'decided');
    },
    remind(application: Application) {
      const { facts, remindedAt = 0 } = application;
      if (facts.status !== 'approved' || facts.last_mission_id)
        refuse('There is nothing to be reminded of.', 'Không có gì để nhắc.');
      // Exactly 60,000 ms after the last reminder the next one passes; at 59,999 it is refused.
      // Without an earlier one the time counts from 0.
      if (clock.now() - remindedAt < PATIENCE)
        refuse('You have just reminded them. Wait a minute.', 'Bạn vừa nhắc. Hãy đợi một phút.');
      application.remindedAt = clock.now();
      return told(application, 'reminded');
    },
    onChange: (listener: (application: Application, news: News) => void) => void listeners.push(listener),
  };
});
