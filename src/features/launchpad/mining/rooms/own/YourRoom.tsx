/*
 * Draws the own room as one table row: picture, id, reward, head counts and the action. A small
 * screen keeps the id, the member count and the action. The props meant for the action cell are
 * passed through untouched.
 */
import { COIN_CURRENCY_CONFIG } from '@/core/env/globals';
import { isOwnPicture } from '@/core/env/ownAddress';
import { VImage } from '@/ui/classic/VImage';
import { VTable } from '@/ui/classic/VTable';
import type { MiningRoom } from '../records';
import { BoxNumberMiner } from './BoxNumberMiner';
import { RoomAction, type RoomActionProps } from './RoomAction';

/**
 * What isn't taken out by name below is spread into RoomAction, so a prop added there reaches it
 * without a change here.
 */
interface Props extends RoomActionProps {
  isLgScreen: boolean;
  currentRoom: MiningRoom;
}

/** The room that the user is in. */
export function YourRoom({ isLgScreen, currentRoom: room, ...action }: Props) {
  const { is_challenge: isChallenge } = room;
  // A challenge shows the platform's logo in place of a room picture, fitted whole with "contain",
  // while an avatar is cropped to fill its square. An address that isOwnPicture turns down is not
  // loaded: the image then gets no source.
  const picture = isChallenge ? `${COIN_CURRENCY_CONFIG.domain}/logo-new.png` : room.avatar_url;
  // The cells shown on large screens have to agree with those in RowHeader, including their flex
  // values.
  return (
    <VTable.Row testID="your-room">
      {isLgScreen && (
        <VTable.Data>
          <VImage
            src={isOwnPicture(picture) ? picture : undefined}
            width={50}
            height={50}
            resizeMode={isChallenge ? 'contain' : 'cover'}
            borderRadius={4}
          />
        </VTable.Data>
      )}
      <VTable.Data>{room.id}</VTable.Data>
      {isLgScreen && (
        <>
          <VTable.Data flex={2}>{`${room.reward} KOVRA`}</VTable.Data>
          <VTable.Data flex={2}>
            <BoxNumberMiner numberCurrent={room.newbie} NumberNeed={room.newbie_need} isChallenge={isChallenge} />
          </VTable.Data>
          <VTable.Data flex={2}>
            <BoxNumberMiner numberCurrent={room.veteran} NumberNeed={room.veteran_need} isChallenge={isChallenge} />
          </VTable.Data>
        </>
      )}
      <VTable.Data flex={2}>
        <BoxNumberMiner
          numberCurrent={room.number_miner_now}
          NumberNeed={room.number_miner_max}
          isChallenge={isChallenge}
        />
      </VTable.Data>
      <VTable.Data flex={2} alignItems="center">
        <RoomAction {...action} />
      </VTable.Data>
    </VTable.Row>
  );
}
