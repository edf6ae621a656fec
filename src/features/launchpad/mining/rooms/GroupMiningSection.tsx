/*
 * Puts together the screen for mining in rooms and decides what a press leads to.
 * GroupMiningSection reads the user id and mounts Rooms under it; Rooms holds whether the create
 * dialog is open, takes an invitation from the query and hands its join and create callbacks to
 * the blocks below. Joining goes out as a joinTheRoom request, while a guest's create or quick
 * join leads to loginForRooms.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { selectUserId } from '@/core/session';
import { loadWords, translate } from '@/i18n';
import { useLocationQuery } from '@/navigation';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import { later } from '@/ui/shared/later';
import { joinTheRoom } from './actions';
import { PartyRoomRanking } from './challenge/PartyRoomRanking';
import { RoomsListContainer as ChallengeRoomContainer } from './challenge/RoomsListContainer';
import { CreateRoomContainer } from './create/CreateRoomContainer';
import { DialogLink } from './DialogLink';
import { InfoDialog } from './InfoDialog';
import { RoomsListContainer } from './list/RoomsListContainer';
import { loginForRooms } from './loginForRooms';
import { OwnPlace } from './own/OwnPlace';
import { RoomsActionContainer } from './own/RoomsActionContainer';
import type { MiningRoom } from './records';
import { RoomTypes } from './rules/RoomTypes';
import { styles } from './styles';

/**
 * The words of 'buy' are fetched together with the body, and the component is handed over once
 * both are there, so the rules don't render before their words.
 */
const RuleDialogBody = later(async () => {
  const [rules] = await Promise.all([import('./rules/RuleDialogBody'), loadWords('buy')]);
  return rules.RuleDialogBody;
});

/** Mining together: the own room or the ways into one, the challenge, and all rooms that still take people. */
export function GroupMiningSection() {
  // All that stands here is another for another user.
  const userId = useSelector(selectUserId);
  // A changed key makes React mount Rooms anew, so an open create dialog doesn't outlive a login,
  // a logout or a switch of user.
  return <Rooms key={userId ?? 'stranger'} isLoggedIn={userId !== undefined} />;
}

function Rooms({ isLoggedIn }: { isLoggedIn: boolean }) {
  const dispatch = useDispatch();
  const isLgScreen = useLgScreen();
  const { room_id = '' } = useLocationQuery();
  const invitedTo = String(room_id);
  const [isCreating, setCreating] = useState(false);
  // No login is checked here: guests have to be turned away before this is called, as the quick
  // join below does by taking loginForRooms instead.
  const join = (roomId: MiningRoom['id'] | null) => void dispatch(joinTheRoom.request(roomId));
  const onClickCreateRoom = () => (isLoggedIn ? setCreating(true) : loginForRooms());
  // Both blocks carry keys, so when an invitation swaps their order React moves the challenge
  // along with its state, while the list, whose key changes with the room id, starts afresh.
  const challenge = <ChallengeRoomContainer key="challenge" onClickJoinRoom={join} />;
  const list = (
    <RoomsListContainer
      // An invitation may come while the rooms are shown.
      key={`invited to ${invitedTo}`}
      {...{ invitedTo, isLgScreen, isLoggedIn, onClickCreateRoom }}
      onClickJoinRoom={join}
    />
  );
  return (
    <View testID="group-mining" style={styles.wide}>
      <View style={styles.ends}>
        <VText type="h3" heading={2}>
          {translate('rooms_title')}
        </VText>
        <View style={styles.line}>
          <DialogLink label={translate('room_challenge_game_rules')}>
            <RuleDialogBody />
          </DialogLink>
          <DialogLink label={translate('rooms_who_is_who')}>
            <RoomTypes />
          </DialogLink>
        </View>
      </View>
      {isLoggedIn ? (
        <OwnPlace {...{ isLgScreen, onClickCreateRoom }} onClickQuickJoinRoom={join} />
      ) : (
        <RoomsActionContainer {...{ isLgScreen, onClickCreateRoom }} onClickQuickJoinRoom={loginForRooms} />
      )}
      {/* Whoever was invited came for that room. */}
      {invitedTo ? [list, challenge] : [challenge, list]}
      <InfoDialog title={translate('create_room')} isOpened={isCreating} onClose={() => setCreating(false)}>
        <CreateRoomContainer handleCloseDialog={() => setCreating(false)} />
      </InfoDialog>
      <PartyRoomRanking />
    </View>
  );
}
