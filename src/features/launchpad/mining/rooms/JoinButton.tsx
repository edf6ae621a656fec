/*
 * Shows the way into one room according to the miner info in the store, and leaves the joining
 * itself to onJoin. With current room 7, the button for 7 gives way to a label and the one for 9
 * is disabled; with no current room it is disabled only while entering is set.
 */
import { useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { Lozenge } from '@/ui/classic/Lozenge';
import { Button } from '@/ui/kit/Button';
import { minerInfoSlice } from './own/slice';
import type { MiningRoom } from './records';

interface Props {
  roomId: MiningRoom['id'];
  onJoin(roomId: MiningRoom['id']): void;
}

/** The way into a room; whoever is in it reads so. */
export function JoinButton({ roomId, onJoin }: Props) {
  const { info, entering } = useSelector(minerInfoSlice.select);
  if (info?.current_room?.id === roomId) return <Lozenge variant="success-light">{translate('room_own')}</Lozenge>;
  return (
    <Button
      size="extra-small"
      title={translate('join')}
      accessibilityLabel={translate('room_join_this', { id: roomId })}
      // Nobody is in two rooms.
      disabled={entering || Boolean(info?.current_room)}
      onPress={() => onJoin(roomId)}
    />
  );
}
