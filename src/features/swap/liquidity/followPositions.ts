/*
 * Binds the shared ownNews helper to "amm_positions" and gives its two functions names of their
 * own.
 */
import { ownNews } from '@/core/market/ownNews';
import type { AmmPosition } from './records';

export const { join: joinPositions, follow: followPositions } = ownNews<AmmPosition>('amm_positions');
