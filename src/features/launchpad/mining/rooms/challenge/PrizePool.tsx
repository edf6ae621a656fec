import { translate } from '@/i18n';
import type { MiningRoom } from '../records';

/** How many newbies are missing before the prize is paid; nothing once nobody is. */
export function PrizePool({ room }: { room: MiningRoom }) {
  const missing = room.newbie_need - room.newbie;
  if (missing <= 0) return null;
  return translate('room_challenge_room_need_miner', {
    countInvited: missing,
    nextPrizePool: `${room.total_kovra} KOVRA`,
  });
}
