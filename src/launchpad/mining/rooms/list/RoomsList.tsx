/*
 * A table of rooms: a header, a row for each room, and a notice with a way to create one when
 * there are none. It also watches for a page that has run empty while the server still counts
 * rooms, and then loads again.
 */
import { useEffect } from 'react';
import { type LoadedList, withLoading } from '@/navigation';
import { VTable } from '@/ui/components/VTable';
import type { MiningRoom } from '../records';
import { NoRooms } from './NoRooms';
import { RowHeader } from './RowHeader';
import { RowRoom } from './RowRoom';

interface Props extends LoadedList {
  rooms: MiningRoom[];
  isLgScreen: boolean;
  onClickCreateRoom(): void;
  onClickJoinRoom(roomId: MiningRoom['id']): void;
}

export const RoomsList = withLoading({ displayWhileLoading: false })(
  ({ rooms, meta, filters, isLgScreen, onLoad, onClickCreateRoom, onClickJoinRoom }: Props) => {
    // Full rooms leave the page one by one, and new ones have come meanwhile.
    const hasRunEmpty = rooms.length === 0 && Boolean(meta?.total_items);
    // The effect depends on the flag alone, so it asks once when the page runs empty and not at
    // each render. With no rooms left and `total_items` 12 the flag is true; with 0 it is false,
    // and the notice stays without another request.
    useEffect(() => {
      if (hasRunEmpty) onLoad({});
    }, [hasRunEmpty]);
    // This return has to stay below the effect, because React needs the same hooks in the same
    // order at each render.
    if (!meta) return null; // nobody knows yet
    return (
      <VTable fullWidth>
        <RowHeader isLgScreen={isLgScreen} />
        {rooms.map(room => (
          <RowRoom key={room.id} {...{ room, isLgScreen, onClickJoinRoom }} />
        ))}
        {rooms.length === 0 && <NoRooms isSearch={filters !== undefined} onClickCreateRoom={onClickCreateRoom} />}
      </VTable>
    );
  },
);
