import { call, select } from 'typed-redux-saga';
import { get, post } from '@/core/http';
import type { MinerInfo } from '../records';
import { minerInfoSlice } from './slice';

const PATH = '/api/v1/mining_rooms';

export const askForMiner = () => call(get<MinerInfo>, `${PATH}/miner_info`);

function* heardOf() {
  const { info } = minerInfoSlice.select(yield* select());
  return info?.current_room ? info : undefined;
}

/**
 * Brings the user into a room, their own or another's. Nobody is in two rooms: whoever was in none and is in one now got
 * in, whatever the answer says. It may have been lost, or the wish may have arrived twice.
 */
export function* enterRoom(way: 'create_room' | 'join_room', body: object) {
  const before = yield* heardOf();
  try {
    const miner = yield* call(post<MinerInfo>, `${PATH}/${way}`, body);
    // Others may have come since: the news are quicker than a slow answer.
    const since = yield* heardOf();
    return since && since !== before ? since : miner;
  } catch (error) {
    const miner = before ? undefined : yield* askForMiner();
    if (miner?.current_room) return miner;
    throw error;
  }
}
