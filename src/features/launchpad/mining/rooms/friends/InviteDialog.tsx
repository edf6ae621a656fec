/*
 * Wraps the ways to invite friends in a dialog titled with the room's id. The id also goes into
 * the link, as `room_id=7` for room 7. Without a current user the dialog stays empty.
 */
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { InfoDialog } from '../InfoDialog';
import type { MiningRoom } from '../records';
import { MinerFriendsContainer } from './MinerFriendsContainer';

interface Props {
  roomId: MiningRoom['id'];
  isOpened: boolean;
  onClose(): void;
}

export function InviteDialog({ roomId, ...dialog }: Props) {
  const user = useCurrentUser();
  return (
    <InfoDialog {...dialog} title={translate('room_invite_to', { id: roomId })}>
      {user && <MinerFriendsContainer inviteParams={`room_id=${roomId}`} currentUser={user} />}
    </InfoDialog>
  );
}
