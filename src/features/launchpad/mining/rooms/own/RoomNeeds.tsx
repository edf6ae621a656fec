/*
 * Picks one of three texts by what is short: veterans first, then newbies, then plain places.
 */
import { translate } from '@/i18n';
import { Alert } from '@/ui/classic/Alert';
import type { MiningRoom } from '../records';

/** Says who is still missing before a room can begin. */
export function RoomNeeds({ room }: { room: MiningRoom }) {
  const newbies = Math.max(0, room.newbie_need - room.newbie);
  const veterans = Math.max(0, room.veteran_need - room.veteran);
  // With both needs met, a room of 4 out of 5 reports 1 free place, passed under the placeholder
  // name need_newbie.
  const members = room.number_miner_max - room.number_miner_now;
  return (
    <Alert variant="info">
      {veterans > 0
        ? translate('room_alert_need_miner', { newbie_need: newbies, veteran_need: veterans })
        : newbies > 0
          ? translate('room_alert_need_newbie', { need_newbie: newbies })
          : translate('room_alert_need_veteran', { need_newbie: members })}
    </Alert>
  );
}
