import { call } from 'typed-redux-saga';
import { get, mayHaveBeenDone, post } from '@/core/http';
import type { MinerInfo } from '../records';

const PATH = '/api/v1/mining_rooms';

export const askForMiner = () => call(get<MinerInfo>, `${PATH}/miner_info`);

/**
 * Brings the user into a room, their own or another's. Nobody is in two rooms: if the answer got lost, being in one
 * means that it worked.
 */
export function* enterRoom(way: 'create_room' | 'join_room', body: object) {
  try {
    return yield* call(post<MinerInfo>, `${PATH}/${way}`, body);
  } catch (error) {
    const miner = mayHaveBeenDone(error) ? yield* askForMiner() : undefined;
    if (miner?.current_room) return miner;
    throw error;
  }
}
