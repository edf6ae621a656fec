/*
 * Builds complete sample records of a mission, an offer and an application. The facts passed in
 * are spread last, so they win over the defaults. Mission and offer fit together: the mission's
 * mission_offer_id is 12, the id of the offer.
 */
import type { Mission, MissionOffer, MissionOfferApplication } from './records';

/** A mission to try things with: Linh films something for minhanh. Say only what matters. */
export const mission = (facts: Partial<Mission> = {}): Mission => ({
  id: 34,
  status: 'in_progress',
  created_at_timestamp: 1_772_355_600,
  mission_offer_id: 12,
  title: 'Show your parents how a wallet works',
  price: '8',
  coin_currency: 'usdt',
  requirements: 'One to three minutes',
  tasker_username: 'linh',
  requester_username: 'minhanh',
  submission_deadline_timestamp: 1_772_614_800,
  ...facts,
});

/**
 * The expiry is reckoned from the moment of the call, 5 × 86,400,000 ms or five days on, so a
 * sample never grows stale. The 72 hours for the work match the sample mission, whose deadline
 * lies 259,200 seconds after its creation.
 */
export const missionOffer = (facts: Partial<MissionOffer> = {}): MissionOffer => ({
  id: 12,
  title: 'Show your parents how a wallet works',
  price: '8',
  coin_currency: 'usdt',
  description: '',
  requirements: '',
  total_slots: 10,
  work_submission_in_hour: 72,
  country_codes: ['vn'],
  application_required: false,
  expired_at: new Date(Date.now() + 5 * 86_400_000).toISOString(),
  expired: false,
  category: 'video',
  applications_count: 0,
  wip_count: 3,
  completed_count: 1,
  username: 'minhanh',
  current_user_application: null,
  current_user_mission_id: null,
  ...facts,
});

export const missionApplication = (facts: Partial<MissionOfferApplication> = {}): MissionOfferApplication => ({
  id: 1,
  status: 'reviewing',
  username: 'hoa',
  attachment_url: 'https://exchange.test/uploads/1.png',
  last_mission_id: null,
  ...facts,
});
