import { getStateQuery } from '@/core/location';
import type { MiningRoom } from './records';

/** Who sent the link by which somebody came to this room: the servers let in whom a member has invited. */
export function invitationTo(roomId: MiningRoom['id'] | string) {
  const { room_id, invited_by } = getStateQuery();
  return invited_by && String(room_id) === String(roomId) ? { invited_by: String(invited_by) } : {};
}
