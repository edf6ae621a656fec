/** Coins that leave wallets: withdrawals, gifts and what their forms ask. */
import { firstWithdrawals } from './firstWithdrawals';
import { sentCoins } from './lists';
import { sendingLookups } from './lookups';
import { sendingSwitches } from './switches';

export const coinWithdrawals = [firstWithdrawals, sentCoins, sendingLookups, sendingSwitches];
