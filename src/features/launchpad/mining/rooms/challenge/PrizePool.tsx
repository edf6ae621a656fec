import { translate } from '@/i18n';
import type { MiningRoom } from '../records';

/** So many newcomers bring a place on the leaderboard, and with it a prize. */
const QUALIFIES = 2;

/** Who is missing before the prizes are paid; nothing once nobody is. */
export function PrizePool({ room }: { room: MiningRoom }) {
  const pool = `${room.total_kovra} KOVRA`;
  const missing = room.newbie_need - room.newbie;
  if (missing <= 0) return null;
  return room.newbie < QUALIFIES
    ? translate('room_challenge_require_unlock_reward', { countInvited: QUALIFIES, prizePool: pool })
    : translate('room_challenge_room_need_miner', { countInvited: missing, nextPrizePool: pool });
}
