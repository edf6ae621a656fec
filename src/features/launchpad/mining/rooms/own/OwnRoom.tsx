/*
 * Shows the user's room as a one-row table with its details below, and holds the state of the
 * invite dialog. The row's button opens that dialog while the room waits; once it mines, the row
 * counts down, and the end of the countdown asks for fresh miner info.
 */
import { useMemo, useState } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { serverNow } from '@/core/clock';
import { translate } from '@/i18n';
import { VTable } from '@/ui/classic/VTable';
import { Box } from '@/ui/kit/Box';
import { VText } from '@/ui/kit/VText';
import { minerInfo } from '../actions';
import { InviteDialog } from '../friends/InviteDialog';
import type { MinerInfo, MiningRoom } from '../records';
import { styles } from '../styles';
import { RoomDetails } from './RoomDetails';
import { RowHeader } from './RowHeader';
import { YourRoom } from './YourRoom';

interface Props {
  miner: MinerInfo;
  room: MiningRoom;
  isLgScreen: boolean;
}

/** The own room, and the way to bring friends into it. */
export function OwnRoom({ miner, room, isLgScreen }: Props) {
  const dispatch = useDispatch();
  // The dialog also requires that the room isn't mining, so news that mining has begun close it
  // even while this flag is still true.
  const [isInviting, setInviting] = useState(false);
  const { is_mining, mining_ends_at_timestamp: end } = miner;
  // The end is in seconds, the clock in milliseconds: an end of 1000 at a server time of 940000
  // leaves 60000, one minute. A missing or past end gives 0. The memo keeps the same start value
  // across renders until the end itself changes.
  const remainingTime = useMemo(() => Math.max(0, (end ?? 0) * 1000 - serverNow()), [end]);
  return (
    <Box backgroundColor="white" padding="4x" style={styles.block}>
      <VText type="h4" heading={3}>
        {translate('room_own')}
      </VText>
      <View style={styles.table}>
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
      </View>
      <RoomDetails miner={miner} room={room} />
      <InviteDialog roomId={room.id} isOpened={isInviting && !is_mining} onClose={() => setInviting(false)} />
    </Box>
  );
}
