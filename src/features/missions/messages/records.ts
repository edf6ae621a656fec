import type { TradeMessage, Written } from '@/features/p2p/trade-room/records';

/** One line between the two people of a mission. */
export type MissionMessage = TradeMessage & { mission_id?: number };
/** What one of them writes. */
export type OwnMissionMessage = Written & { mission_id: number };
