/*
 * Joins the rooms in the store with their view and adds the invitation from the address. Rooms,
 * paging data and the loading flag come through selectors, and the view's wishes for other rooms
 * go out as `miningRooms.request`. A click on joining is passed to the caller or turned into a
 * login, depending on `isLoggedIn`.
 */
import { useDispatch, useSelector } from 'react-redux';
import { useLocationQuery } from '@/navigation';
import { miningRooms } from '../actions';
import { loginForRooms } from '../loginForRooms';
import type { MiningRoom } from '../records';
import { RoomsListView } from './RoomsListView';
import {
  miningRoomsListSlice,
  selectIsLoadingMiningRooms,
  selectMetaMiningRooms,
  selectMiningRoomsList,
} from './slice';

interface Props {
  onClickCreateRoom(): void;
  /**
   * Called for logged-in users. Others go to `loginForRooms`, which does not take the clicked id
   * along, so after the login they choose a room again.
   */
  onClickJoinRoom(roomId: MiningRoom['id']): void;
  isLoggedIn: boolean;
  isLgScreen: boolean;
}

/** The rooms that still take people. */
export function RoomsListContainer({ onClickCreateRoom, onClickJoinRoom, isLoggedIn, isLgScreen }: Props) {
  const dispatch = useDispatch();
  const { error } = useSelector(miningRoomsListSlice.select);
  const { room_id: invitedTo = '' } = useLocationQuery();
  // The invitation serves as the key, so a different `room_id` mounts a new view; otherwise the
  // view would keep the state that it built up for the old one.
  return (
    <RoomsListView
      // An invitation may come while the rooms are shown.
      key={String(invitedTo)}
      invitedTo={String(invitedTo)}
      {...{ error, isLgScreen, onClickCreateRoom }}
      rooms={useSelector(selectMiningRoomsList)}
      meta={useSelector(selectMetaMiningRooms)}
      loading={useSelector(selectIsLoadingMiningRooms)}
      onFetchMiningRooms={wanted => void dispatch(miningRooms.request(wanted))}
      onClickJoinRoom={id => (isLoggedIn ? onClickJoinRoom(id) : loginForRooms())}
    />
  );
}
