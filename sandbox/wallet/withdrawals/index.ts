/** Coins that leave wallets: withdrawals, gifts and what their forms ask. */
import { firstWithdrawals } from './firstWithdrawals';
import { sentCoins } from './lists';
import { sendingLookups } from './lookups';
import { luckyPictures } from './luckyCards';
import { sendingSwitches } from './switches';

export const coinWithdrawals = [firstWithdrawals, sentCoins, sendingLookups, luckyPictures, sendingSwitches];
