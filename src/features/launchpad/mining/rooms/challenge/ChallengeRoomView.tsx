/*
 * Shows the running challenge as one table row with a countdown above it and, for those outside
 * the room, the prize pool and rules below. The last cell depends on the user: too low a level
 * gets a button to root.kyc, others get JoinButton. A press to join and the end of the countdown
 * go out through the two callbacks, so the parent decides what they do.
 */
import { useMemo } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { serverNow } from '@/core/clock';
import { useStateGo } from '@/core/location';
import { useCurrentUser } from '@/core/session';
import { hasDocumentsToSend } from '@/features/verification/hasDocumentsToSend';
import { translate, withSpace } from '@/i18n';
import { VTable } from '@/ui/classic/VTable';
import { Box } from '@/ui/kit/Box';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { CountdownTimer } from '@/ui/shared/CountdownTimer';
import { JoinButton } from '../JoinButton';
import { minerInfoSlice } from '../own/slice';
import type { MiningRoom } from '../records';
import { styles } from '../styles';
import { ChallengeRulesBar } from './ChallengeRulesBar';
import { PrizePool } from './PrizePool';

/** From which on one may take part: newcomers without documents would be invented. */
const CHALLENGE_LEVEL = 2;

export interface ChallengeRoomViewProps {
  room: MiningRoom;
  /** Unix seconds. */
  expiredAt: number | null;
  handleClickJoinRoom(roomId: MiningRoom['id']): void;
  onCountdownComplete(): void;
}

export function ChallengeRoomView({ room, expiredAt, ...on }: ChallengeRoomViewProps) {
  // Before info is there, current_room reads as undefined and differs from room.id, so prize pool
  // and rules show as they do for an outsider.
  const { info } = useSelector(minerInfoSlice.select);
  const stateGo = useStateGo();
  const user = useCurrentUser();
  // A missing level counts as 0. Level 1 must verify, level 2 may join; without a user this is
  // falsy, so a guest sees the join button and is sent to the login by the parent's handler.
  const mustVerify = user && (user.level ?? 0) < CHALLENGE_LEVEL;
  // Milliseconds for the timer: expiredAt 1000 with the server clock at 940000 gives 60000. Null
  // or an end already past gives 0, not a negative number. The memo keeps the start value through
  // renders that leave expiredAt alone.
  const left = useMemo(() => Math.max(0, (expiredAt ?? 0) * 1000 - serverNow()), [expiredAt]);
  return (
    <Box testID="challenge-room" backgroundColor="white" padding="4x" style={styles.block}>
      <View style={styles.ends}>
        <VText type="h4" heading={3}>
          {translate('room_challenge')}
        </VText>
        <VText>
          {withSpace(translate('room_challenge_ends_in'))}
          <VText bold>
            <CountdownTimer initialTimeRemaining={left} withHour onComplete={on.onCountdownComplete} />
          </VText>
        </VText>
      </View>
      <View style={styles.table}>
        <VTable fullWidth>
          <VTable.Row>
            <VTable.Head first>{translate('room_members')}</VTable.Head>
            <VTable.Head flex={1.1}>{translate('room_reward')}</VTable.Head>
            <VTable.Head flex={1.1} last>
              {translate('action')}
            </VTable.Head>
          </VTable.Row>
          <VTable.Row>
            <VTable.Data>{room.number_miner_now}</VTable.Data>
            <VTable.Data flex={1.1}>{`${room.total_kovra} KOVRA`}</VTable.Data>
            <VTable.Data flex={1.1} alignItems="flex-start">
              {mustVerify ? (
                <Button
                  size="extra-small"
                  title={translate('room_challenge_verify')}
                  disabled={!hasDocumentsToSend(user)}
                  onPress={() => stateGo({ type: 'root.kyc' })}
                />
              ) : (
                <JoinButton roomId={room.id} onJoin={on.handleClickJoinRoom} />
              )}
            </VTable.Data>
          </VTable.Row>
        </VTable>
      </View>
      {/* Whoever takes part finds them at their own room. */}
      {info?.current_room?.id !== room.id && (
        <>
          <PrizePool room={room} />
          <ChallengeRulesBar />
        </>
      )}
    </Box>
  );
}
