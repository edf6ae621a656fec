import { get, post } from '@/core/http';
import type { TradeMessage } from '../../trade-room/records';
import type { MessageToUser } from '../user-chat/records';

const PATH = '/api/v1/messages';

/** How the servers keep what two users write to each other outside of any trade. */
export const betweenUsers = {
  ask: async (receiver_username: string, path = PATH) =>
    (await get<{ messages: TradeMessage[] }>(path, { receiver_username, page: 1, per_page: 100 })).messages,
  post: ({ endpoint = PATH, ...written }: MessageToUser) => post<TradeMessage>(endpoint, written),
  nameOf: ({ receiver_username }: MessageToUser) => receiver_username,
  channelOf: (username: string) => `live_chat_${username}`,
};
