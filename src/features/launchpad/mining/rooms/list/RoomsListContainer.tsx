/*
 * Connects the list of rooms to the store: the page, its paging data and the error come from the
 * slice, and wishes for other pages or rooms go out as requests. Creating is left to the parent,
 * and so is joining once the user is known.
 */
import { useDispatch, useSelector } from 'react-redux';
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
  /** The room that somebody wants the user to join, if any. */
  invitedTo: string;
  onClickCreateRoom(): void;
  onClickJoinRoom(roomId: MiningRoom['id']): void;
  /**
   * Decides what a press on join does: guests are sent to the login instead, so the parent's
   * handler needn't expect them.
   */
  isLoggedIn: boolean;
  isLgScreen: boolean;
}

/** The rooms that still take people. */
export function RoomsListContainer({ invitedTo, onClickCreateRoom, onClickJoinRoom, isLoggedIn, isLgScreen }: Props) {
  const dispatch = useDispatch();
  const { error } = useSelector(miningRoomsListSlice.select);
  return (
    <RoomsListView
      {...{ error, invitedTo, isLgScreen, onClickCreateRoom }}
      rooms={useSelector(selectMiningRoomsList)}
      meta={useSelector(selectMetaMiningRooms)}
      loading={useSelector(selectIsLoadingMiningRooms)}
      onFetchMiningRooms={wanted => void dispatch(miningRooms.request(wanted))}
      onClickJoinRoom={id => (isLoggedIn ? onClickJoinRoom(id) : loginForRooms())}
    />
  );
}
