/** What it costs to pay money in, for pages that only tell of it. They have the words of "fiatWallet". */
export { createShouldShowDepositFeeSelector } from './depositFee';
export { FeeTiers } from './FeeTiers';
