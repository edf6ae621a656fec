/*
 * Draws the user's own room: its row with the countdown, the names of its members, what it still
 * needs and what it will bring. `is_mining` and `is_challenge` decide which of these parts appear.
 * When the countdown ends, the miner's info is requested again, and the new state comes back
 * through the props.
 */
import { useMemo, useState } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { translate } from '@/i18n';
import { VTable } from '@/ui/components/VTable';
import { Box } from '@/ui/kit/Box';
import { VText } from '@/ui/kit/VText';
import { minerInfo } from '../actions';
import { ChallengeRulesBar } from '../challenge/ChallengeRulesBar';
import { DialogLink } from '../DialogLink';
import { InviteDialog } from '../friends/InviteDialog';
import type { MinerInfo, MiningRoom } from '../records';
import { styles } from '../styles';
import { ExpiredDialogBody } from './ExpiredDialogBody';
import { MinerReceiveDialogBody } from './MinerReceiveDialogBody';
import { RoomNeeds } from './RoomNeeds';
import { RowHeader } from './RowHeader';
import { YourRoom } from './YourRoom';

interface Props {
  miner: MinerInfo;
  /**
   * Passed beside `miner`, although it is the miner's `current_room`: the caller has already
   * checked that there is one, so no null check is needed here.
   */
  room: MiningRoom;
  isLgScreen: boolean;
}

/** The own room: who is in it, who is missing, and what it will bring. */
export function OwnRoom({ miner, room, isLgScreen }: Props) {
  const dispatch = useDispatch();
  // Wanting to invite is not enough: the dialog also needs `is_mining` to be false, so it closes
  // by itself when mining starts while it is open.
  const [isInviting, setInviting] = useState(false);
  const { is_mining, mining_ends_at_timestamp: end, members, miner_receive, is_newbie } = miner;
  // The end comes in seconds and `Date.now()` in milliseconds, hence the factor. An end of 1000 at
  // the time 940,000 leaves 60,000 ms, one minute; a missing or past end gives 0. It is worked out
  // anew when `end` changes and not at each render, so opening a dialog does not hand the
  // countdown a new duration.
  const remainingTime = useMemo(() => Math.max(0, (end ?? 0) * 1000 - Date.now()), [end]);
  // What the room needs and what happens if it does not fill up appear under the same condition:
  // an ordinary room that is not mining yet. A challenge room shows the rules bar instead, whether
  // it is mining or not. Both places have to change together.
  return (
    <Box backgroundColor="white" padding="4x" style={styles.block}>
      <VText type="h4" heading={3}>
        {translate('room_own')}
      </VText>
      <VTable fullWidth>
        <RowHeader isLgScreen={isLgScreen} />
        <YourRoom
          isLgScreen={isLgScreen}
          currentRoom={room}
          isRoomMining={is_mining}
          remainingTime={remainingTime}
          onCountdownComplete={() => dispatch(minerInfo.request())}
          handleClick={() => setInviting(true)}
        />
      </VTable>
      <VText testID="room-members">{translate('room_who_is_in', { names: members.join(', ') })}</VText>
      {!is_mining && !room.is_challenge && <RoomNeeds room={room} />}
      {room.is_challenge && <ChallengeRulesBar />}
      <View style={styles.line}>
        <DialogLink label={translate('room_you_get', { amount: miner_receive.kovra_total })}>
          <MinerReceiveDialogBody minerReceive={miner_receive} isNewbie={is_newbie} />
        </DialogLink>
        {!is_mining && !room.is_challenge && (
          <DialogLink label={translate('room_if_not_full')}>
            <ExpiredDialogBody />
          </DialogLink>
        )}
      </View>
      <InviteDialog roomId={room.id} isOpened={isInviting && !is_mining} onClose={() => setInviting(false)} />
    </Box>
  );
}
