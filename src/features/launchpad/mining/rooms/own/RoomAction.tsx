/*
 * Fills the action cell of the own room: a countdown while the room mines, an invite button before
 * that.
 */
import { translate } from '@/i18n';
import { isTestEnv } from '@/platform/target';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { CountdownTimer } from '@/ui/shared/CountdownTimer';

export interface RoomActionProps {
  isRoomMining: boolean;
  /** In ms, until the room has mined. */
  remainingTime: number;
  /**
   * Belongs to the countdown alone, so it isn't called while the room waits, nor in the test
   * environment, where the timer is left out.
   */
  onCountdownComplete(): void;
  /** Invites others. */
  handleClick(): void;
}

/**
 * The timer ticks once a second, and withHour is set because mining may outlast an hour.
 */
export const RoomAction = ({ isRoomMining, remainingTime, onCountdownComplete, handleClick }: RoomActionProps) =>
  isRoomMining ? (
    <>
      <VText italic>{translate('room_mining')}</VText>
      {!isTestEnv && (
        <VText bold>
          <CountdownTimer
            initialTimeRemaining={remainingTime}
            interval={1000}
            withHour
            onComplete={onCountdownComplete}
          />
        </VText>
      )}
    </>
  ) : (
    <Button size="extra-small" title={translate('room_invite')} onPress={handleClick} />
  );
