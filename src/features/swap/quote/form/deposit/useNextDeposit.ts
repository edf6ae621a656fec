import { useCoinAccount } from '@/core/accounts';
import type { Amount } from '@/core/amounts';
import { exactly } from '@/core/amounts/decimals';
import { useServerEnv } from '@/core/env';
import { amountToDeposit } from '@/features/wallet/coin/networks';

/** What has to be paid in for a swap that the wallet holds too little for. */
export function useNextDeposit(coin: string, wanted?: Amount) {
  const isMoney = coin === useServerEnv('current_currency', '').toLowerCase();
  const held = useCoinAccount(coin)?.available_balance;
  const amount = exactly(wanted);
  // A deposit of money pays for the whole swap by itself. Of a coin, only what is missing has to come.
  if (!amount || isMoney) return amount;
  return exactly(amountToDeposit(amount.minus(exactly(held) ?? 0).toFixed(), coin));
}
