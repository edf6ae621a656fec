/*
 * Names the messages through which the form, the routine and the slice talk. A request starts the
 * routine and marks the slice as busy; the routine answers with an outcome that ends that state.
 */
import { action } from '@/core/store/action';
import type { AmmPositionRequest } from '../records';

const type = (name: string) => `vantorix/amm-position/${name}`;

/** Puts coins into a pool. */
export const createAmmPosition = action<AmmPositionRequest>(type('create/CREATE_AMM_POSITION'));
export const createAmmPositionError = action<{ error: string }>(type('create/CREATE_AMM_POSITION_ERROR'));
/**
 * Also sent after success, which has no message of its own.
 */
export const resetAmmPositionCreateResult = action(type('create/RESET_AMM_POSITION_CREATE_RESULT'));

/** Asks which prices most people choose for a pair. */
export const calculateSuggestTickRange = action<{ token0: string; token1: string }>(
  type('calculate/CALCULATE_SUGGESTION_TICK_RANGE'),
);
/**
 * The bounds are ticks, not prices.
 */
export const calculateSuggestTickRangeSuccess = action<{ tick_lower: number; tick_upper: number }>(
  type('calculate/CALCULATE_SUGGESTION_TICK_RANGE_SUCCESS'),
);
export const calculateSuggestTickRangeError = action<{ error: string }>(
  type('calculate/CALCULATE_SUGGESTION_TICK_RANGE_ERROR'),
);
