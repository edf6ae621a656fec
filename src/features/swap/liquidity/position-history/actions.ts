import { action } from '@/core/store/action';
import type { AmmPosition, AmmPositionPage } from '../records';

const type = (name: string) => `vantorix/pool/amm-position-history/${name}`;

/** "opening": money is in a pool, or on its way there or back. */
export type PositionTab = 'opening' | 'closed';

export const loadAmmPositions = action<{
  page?: number;
  tabStatus?: PositionTab;
  perPage: number;
  refreshingScreen?: string;
}>(type('LOAD_AMM_POSITIONS'));
export const loadAmmPositionsSuccess = action<AmmPositionPage>(type('LOAD_AMM_POSITIONS_SUCCESS'));
export const loadAmmPositionsError = action<{ error: string }>(type('LOAD_AMM_POSITIONS_ERROR'));
export const subscribeAmmPositionUpdates = action(type('SUBSCRIBE_AMM_POSITION_UPDATES'));
export const unsubscribeAmmPositionUpdates = action(type('UNSUBSCRIBE_AMM_POSITION_UPDATES'));
export const onUpdateAmmPosition = action<AmmPosition>(type('EVENT_UPDATE_AMM_POSITION'));

/** Takes everything out of the pool. The payload is the position's ref. */
export const removeAmmPosition = action<string>(type('item/REMOVE_AMM_POSITION'));
export const removeAmmPositionError = action<{ ref: string; error: string }>(type('item/REMOVE_AMM_POSITION_ERROR'));
