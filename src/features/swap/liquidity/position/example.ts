import type { AmmPosition } from '../records';

/** Linh's position in the pool of BTC and USDT, while a bitcoin costs 50,000. */
export const position = (facts: Partial<AmmPosition> = {}): AmmPosition => ({
  ...{ id: 7, ref: 'POOL7', status: 'started', pool_id: 1, pool_name: 'BTC/USDT', token0: 'btc', token1: 'usdt' },
  ...{ amount0_principal: '0.00100001', amount1_principal: '50.1', amounts_principal_usd: '100.10' },
  ...{ fee0: '0.00000002', fee1: '0.25', fees_usd: '0.25', tick_lower: 106380, tick_upper: 109980 },
  ...{ created_at_timestamp: 1, started_at_timestamp: 4, stopped_at_timestamp: 0 },
  ...facts,
});
