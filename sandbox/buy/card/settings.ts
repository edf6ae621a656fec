import type { ServerEnv } from '@/core/env/records';

/** In US dollars, both allowed. */
export const LIMITS = { min: 50, max: 20_000 };

export const cardSettings: ServerEnv = { simplex_limits: LIMITS };
