/** A position as it is shown: how it stands, what it holds, and the questions before money comes out of it. */
export { Amount, coinText } from './Amount';
export { LiquidityHarvestConfirmDialog, LiquidityRemoveConfirmDialog } from './ConfirmPayout';
export { Opened } from './Opened';
export { PositionStatus } from './PositionStatus';
export { Price, pricePrecision } from './Price';
export { getPositionTitle, isEarning, isRunning, placeOfCoins } from './status';
export { useAmmPoolPrice } from './useAmmPoolPrice';
