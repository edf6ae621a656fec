import { useCoinAccount } from '@/core/accounts/hooks';
import { getCoinWithdrawalFee } from '@/core/accounts/withdrawalFees';
import { type Amount, isFiatToken } from '@/core/amounts';
import { useServerEnv } from '@/core/env';

interface Wanted {
  /** The coin in use when absent. */
  coinCurrency?: string;
  /** That of the coin's usual network when absent. */
  withdrawalFee?: Amount;
}

/** From which account an amount is paid, and what sending it costs. */
export function useAccountOfCoin({ coinCurrency, withdrawalFee }: Wanted) {
  const usual = useServerEnv('coin_currency', 'btc');
  const coin = coinCurrency ?? usual;
  const coinAccount = useCoinAccount(coin);
  return { coin, coinAccount, withdrawalFee: isFiatToken(coin) ? 0 : (withdrawalFee ?? getCoinWithdrawalFee(coin)) };
}
