/*
 * Explains the state of the own room below its table row. A challenge shows its rules and prize
 * pool, another room the names of its members. What is still needed and the time left appear only
 * while an ordinary room waits; the link to the expected reward is there in each case.
 */
import { useMemo } from 'react';
import { View } from 'react-native';
import { serverNow } from '@/core/clock';
import { translate, withSpace } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { CountdownTimer } from '@/ui/shared/CountdownTimer';
import { ChallengeRulesBar } from '../challenge/ChallengeRulesBar';
import { PrizePool } from '../challenge/PrizePool';
import { DialogLink } from '../DialogLink';
import type { MinerInfo, MiningRoom } from '../records';
import { styles } from '../styles';
import { ExpiredDialogBody } from './ExpiredDialogBody';
import { MinerReceiveDialogBody } from './MinerReceiveDialogBody';
import { RoomNeeds } from './RoomNeeds';

/** Who is in the own room, who is missing, and what it will bring. */
export function RoomDetails({ miner, room }: { miner: MinerInfo; room: MiningRoom }) {
  // The closing time is null in a challenge and while the room mines, so the countdown to filling
  // also depends on its being there, not just on the room waiting.
  const { is_mining, members, miner_receive, is_newbie, closes_at_timestamp: closesAt } = miner;
  // A challenge takes everybody until its end.
  const waits = !is_mining && !room.is_challenge;
  return (
    <>
      {room.is_challenge ? (
        <>
          <ChallengeRulesBar />
          <PrizePool room={room} />
        </>
      ) : (
        <VText testID="room-members">{translate('room_who_is_in', { names: members.join(', ') })}</VText>
      )}
      {waits && <RoomNeeds room={room} />}
      {waits && closesAt && <TimeToFill until={closesAt * 1000} />}
      <View style={styles.line}>
        <DialogLink label={translate('room_you_get', { amount: miner_receive.kovra_total })}>
          <MinerReceiveDialogBody minerReceive={miner_receive} isNewbie={is_newbie} />
        </DialogLink>
        {waits && (
          <DialogLink label={translate('room_if_not_full')}>
            <ExpiredDialogBody />
          </DialogLink>
        )}
      </View>
      {/* Into a challenge comes only who has verified their identity. */}
      {!room.is_challenge && (
        <VText type="l4" color="text600">
          {translate('room_reward_can_lock')}
        </VText>
      )}
    </>
  );
}

/**
 * The countdown has no completion handler: reaching zero asks for nothing here. What became of the
 * room arrives with the miner info that OwnPlace follows.
 */
function TimeToFill({ until }: { until: number }) {
  // Expects milliseconds, which is why the caller multiplies the Unix seconds by 1000. A deadline
  // of 500000 at a server time of 380000 leaves 120000, two minutes; a deadline already past
  // leaves 0 rather than a negative time.
  const left = useMemo(() => Math.max(0, until - serverNow()), [until]);
  return (
    <VText>
      {withSpace(translate('room_fills_within'))}
      <VText bold>
        <CountdownTimer initialTimeRemaining={left} withHour />
      </VText>
    </VText>
  );
}
