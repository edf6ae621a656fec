/** Prices of a pool stand on ticks: each is 0.01 % above the one before it, and tick 0 is the price 1. */
export const MIN_TICK = -887272;
export const MAX_TICK = 887272;

/** A price is kept as its square root times 2^96. These are the roots of the lowest and the highest tick. */
export const MIN_SQRT_RATIO = 4295128739n;
export const MAX_SQRT_RATIO = 1461446703485210103287273052203988822378723970342n;

export const Q32 = 1n << 32n;

/** The halves in which a number of 256 bits is searched for its highest one. */
export const POWERS_OF_2: [number, bigint][] = [128, 64, 32, 16, 8, 4, 2, 1].map(power => [power, 1n << BigInt(power)]);
