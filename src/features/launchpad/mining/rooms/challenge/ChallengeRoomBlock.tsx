import { type LoadedList, withLoading } from '@/navigation';
import type { MiningRoom } from '../records';
import { ChallengeRoomView, type ChallengeRoomViewProps } from './ChallengeRoomView';

interface Props extends LoadedList, Omit<ChallengeRoomViewProps, 'room'> {
  room?: MiningRoom | null;
}

/** There isn't always a challenge, and what failed has said so. */
export const ChallengeRoomBlock = withLoading({ displayWhileLoading: false })(({ room, ...view }: Props) =>
  room ? <ChallengeRoomView {...view} room={room} /> : null,
);
