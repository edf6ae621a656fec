/** The form's fields: names of the inputs, and keys of their values. */
export const FORM_FIELDS = {
  AMOUNT_0_DESIRED: 'amount0Desired',
  AMOUNT_1_DESIRED: 'amount1Desired',
  MIN_PRICE: 'minPrice',
  MAX_PRICE: 'maxPrice',
  SLIPPAGE_TOLERANCE_PERCENTAGE: 'slippageTolerancePercentage',
} as const;
export type AmountField = 'amount0Desired' | 'amount1Desired';

/** What its owner pays with: both coins, or one of which a part is swapped into the other first. */
export const LIQUIDITY_TYPES = { BOTH: 'both', TOKEN0: 'token0', TOKEN1: 'token1' } as const;
export type LiquidityType = (typeof LIQUIDITY_TYPES)[keyof typeof LIQUIDITY_TYPES];

/** In per cent. */
export const DEFAULT_SLIPPAGE = '0.5';
/** The servers count prices as they are. */
export const PRICE_SCALE = 1;
