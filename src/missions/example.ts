import type { Mission } from './records';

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
