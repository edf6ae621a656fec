import { service } from '../../core/service';
import type { SandboxUser } from '../../core/users';
import { applicationBook } from './applicationBook';
import { missionBook } from './missionBook';
import type { OfferedMission } from './offeredMission';

/** Tells everybody who has the page of an offer open what has changed. */
export const offerNews = service(sandbox => {
  const { rooms, users } = sandbox;
  const book = missionBook(sandbox);

  /** Where somebody applied or started, its owner hears how they stand. */
  function tell(offer: OfferedMission, who?: SandboxUser) {
    const application = offer.applications.find(({ applicant }) => applicant === who)?.facts;
    for (const reader of users.all()) {
      const channel = `${reader.id}:mission_offer_${offer.facts.id}`;
      if (!rooms.isHeard(channel)) continue;
      const isOwner = reader === offer.owner;
      rooms.send(channel, 'updated', {
        mission_offer: book.read(offer, reader),
        ...(isOwner && application && { application }),
      });
    }
  }
  book.onMission(({ offer, tasker }) => tell(offer, tasker));
  applicationBook(sandbox).onChange(({ offer, applicant }) => tell(offer, applicant));
  return { tell };
});
