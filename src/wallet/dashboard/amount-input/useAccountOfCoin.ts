import { useCoinAccount } from '@/core/accounts/hooks';
import { getCoinWithdrawalFee } from '@/core/accounts/withdrawalFees';
import { type Amount, fiatTokenToCurrency, isFiatToken, toLowerCase } from '@/core/amounts';
import { useServerEnv } from '@/core/env';

interface Wanted {
  /** The coin in use when absent. */
  coinCurrency?: string;
  /** That of the coin's usual network when absent. */
  withdrawalFee?: Amount;
}

/** From which account an amount is paid, and what sending it costs. Tokens of a country's money lie in its wallet. */
export function useAccountOfCoin({ coinCurrency, withdrawalFee }: Wanted) {
  const usual = useServerEnv('coin_currency', 'btc');
  const coin = coinCurrency ?? usual;
  const isToken = isFiatToken(coin);
  const coinAccount = useCoinAccount(isToken ? toLowerCase(fiatTokenToCurrency(coin)) : coin);
  return { coin, coinAccount, withdrawalFee: isToken ? 0 : (withdrawalFee ?? getCoinWithdrawalFee(coin)) };
}
