/*
 * Checks whether somebody may start a mission and builds its record, without storing anything;
 * missionBook.start does that afterwards, so a refusal leaves the book as it was. Title, price and
 * hours are taken over from the offer at this moment, and later edits to it don't reach a mission
 * that is under way.
 */
import { refuse } from '../../core/refuse';
import type { SandboxUser } from '../../core/users';
import { isOpen, type OfferedMission, placesOf, type TakenMission } from './offeredMission';

/** What this person does from now on, on the terms of this moment; or why they may not. */
export function startedMission(offer: OfferedMission, tasker: SandboxUser, id: number, now: number): TakenMission {
  const { facts, owner, applications, missions } = offer;
  const application = applications.find(({ applicant }) => applicant === tasker);
  if (owner === tasker) refuse('This is your own mission.', 'Đây là nhiệm vụ của chính bạn.');
  // Counts cancelled missions too: whoever gave up or was late can't start the same offer again.
  if (missions.some(one => one.tasker === tasker))
    refuse('You have started this mission already.', 'Bạn đã bắt đầu nhiệm vụ này rồi.');
  if (!isOpen(facts, now)) refuse('This mission is over.', 'Nhiệm vụ này đã hết hạn.');
  if (placesOf(offer).taken >= facts.total_slots)
    refuse('Enough people do this mission already.', 'Nhiệm vụ này đã đủ người.');
  // Somebody who never applied has no status here and is refused as well.
  if (facts.application_required && application?.facts.status !== 'approved')
    refuse('You have not been chosen for this mission yet.', 'Bạn chưa được chọn cho nhiệm vụ này.');

  // Whole seconds, rounded down: 90,500 ms gives 90, and with 24 hours the deadline is 90 + 86,400
  // = 86,490.
  const seconds = Math.floor(now / 1000);
  return {
    offer,
    tasker,
    hours: facts.work_submission_in_hour,
    facts: {
      id,
      status: 'in_progress',
      created_at_timestamp: seconds,
      mission_offer_id: facts.id,
      title: facts.title,
      price: facts.price,
      coin_currency: 'usdt',
      requirements: facts.requirements,
      tasker_username: tasker.record.username,
      requester_username: owner.record.username,
      submission_deadline_timestamp: seconds + facts.work_submission_in_hour * 3600,
    },
  };
}
