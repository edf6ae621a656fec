import type { ServerEnv } from '@/core/env/records';

/** The coin is sold when the position is worth so much for each unit lent: at leverage 2 that is a fall of a fifth. */
export const LIQUIDATION_RATIO = '1.6';

export const investmentSettings: ServerEnv = {
  disable_altcoin_investment: false,
  global_investment_limit_usd: 100_000,
  investment_min_usd: 10,
  margin_liquidation_ratio: { '2x': LIQUIDATION_RATIO },
};
