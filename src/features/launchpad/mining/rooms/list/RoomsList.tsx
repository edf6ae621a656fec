/*
 * Draws the table of rooms for the current page and refills it when live news has thinned it out.
 * Nothing is drawn before the paging data has come, so an empty table means that the server had no
 * rooms to give.
 */
import { useEffect } from 'react';
import { type LoadedList, type PagingMeta, withLoading } from '@/navigation';
import { VTable } from '@/ui/classic/VTable';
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

/** As many as there were when the page came. */
const roomsOnPage = ({ current_page = 1, per_page = 5, total_items = 0 }: PagingMeta) =>
  Math.min(per_page, total_items - (current_page - 1) * per_page);

export const RoomsList = withLoading({ displayWhileLoading: false })(
  ({ rooms, meta, filters, isLgScreen, onLoad, onClickCreateRoom, onClickJoinRoom }: Props) => {
    // Full rooms leave the page one by one, and others wait behind it.
    const isThin = rooms.length < roomsOnPage(meta ?? {}) / 2;
    // With 12 rooms at 5 a page, page 1 counts as thin at 2 rooms, and page 3, which held 2, only
    // at 0. Without paging data 0 are expected, so this doesn't load.
    useEffect(() => {
      if (isThin) onLoad({});
    }, [isThin]);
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
