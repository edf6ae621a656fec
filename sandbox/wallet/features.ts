/*
 * Gathers the features of the wallet in one flat array. Coin withdrawals and linked accounts are
 * lists of features themselves, so they are spread into it. A new feature has to be added to the
 * array; importing it isn't enough.
 */
import { accountRequests } from './accountRequests';
import { addressRequests } from './addressRequests';
import { balanceChanges } from './balanceChanges';
import { coinDeposits } from './coinDeposits';
import { firstDeposits } from './firstDeposits';
import { giftBoxes } from './giftBoxes';
import { latestMovements } from './latestMovements';
import { linkedAccountFeatures } from './linked-accounts/features';
import { networks } from './networks';
import { savedAddressRequests } from './savedAddresses';
import { unblockRequests } from './unblockRequests';
import { coinWithdrawals } from './withdrawals';

export const wallet = [
  firstDeposits,
  accountRequests,
  addressRequests,
  balanceChanges,
  networks,
  coinDeposits,
  ...coinWithdrawals,
  savedAddressRequests,
  latestMovements,
  unblockRequests,
  giftBoxes,
  ...linkedAccountFeatures,
];
