import { translate } from '@/i18n';
import type { MiningRoom } from '../records';

/** So many newcomers bring a place on the leaderboard. */
const QUALIFIES = 2;

/** What has to happen before the prizes are paid. */
export function PrizePool({ room }: { room: MiningRoom }) {
  const pool = `${room.total_kovra} KOVRA`;
  const missing = room.newbie_need - room.newbie;
  return missing > 0
    ? translate('room_challenge_room_need_miner', { countInvited: missing, nextPrizePool: pool })
    : translate('room_challenge_require_unlock_reward', { countInvited: QUALIFIES, prizePool: pool });
}
