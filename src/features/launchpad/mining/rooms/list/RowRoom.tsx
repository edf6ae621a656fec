/*
 * Draws one room as a table row, with the picture and id only on large screens. Both layouts share
 * the same reward, members and join button, which are made once beforehand. On small screens the
 * members come first, as in the heading.
 */
import { isOwnPicture } from '@/core/env/ownAddress';
import { VImage } from '@/ui/classic/VImage';
import { VTable } from '@/ui/classic/VTable';
import { JoinButton } from '../JoinButton';
import type { MiningRoom } from '../records';

interface Props {
  room: MiningRoom;
  isLgScreen: boolean;
  onClickJoinRoom(roomId: MiningRoom['id']): void;
}

export function RowRoom({ room, isLgScreen, onClickJoinRoom }: Props) {
  const reward = `${room.total_kovra} KOVRA`;
  // Taken places before the limit, such as `3 / 10`.
  const members = `${room.number_miner_now} / ${room.number_miner_max}`;
  const join = <JoinButton roomId={room.id} onJoin={onClickJoinRoom} />;
  // The picture's address is used only if `isOwnPicture` accepts it; otherwise the image gets no
  // source.
  return isLgScreen ? (
    <VTable.Row testID="item-list-rooms">
      <VTable.Data>
        <VImage
          src={isOwnPicture(room.avatar_url) ? room.avatar_url : undefined}
          width={50}
          height={50}
          borderRadius={4}
        />
      </VTable.Data>
      <VTable.Data>{room.id}</VTable.Data>
      <VTable.Data flex={3}>{reward}</VTable.Data>
      <VTable.Data flex={3}>{members}</VTable.Data>
      <VTable.Data flex={2} alignItems="flex-start">
        {join}
      </VTable.Data>
    </VTable.Row>
  ) : (
    <VTable.Row testID="item-list-rooms">
      <VTable.Data flex={0.9}>{members}</VTable.Data>
      <VTable.Data>{reward}</VTable.Data>
      <VTable.Data flex={0.9} alignItems="flex-start">
        {join}
      </VTable.Data>
    </VTable.Row>
  );
}
