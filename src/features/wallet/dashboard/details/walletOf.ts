import { getCurrentCoin, toLowerCase } from '@/core/amounts';
import { SERVER_ENV } from '@/core/env/globals';
import type { Wallet } from './actions';

/** The wallet that an address names. Without a currency it is that of the current coin, or of the country's money. */
export function walletOf({ currency, currencyType }: Record<string, unknown>): Wallet {
  const isFiat = currencyType === 'fiat';
  const usual = isFiat ? toLowerCase(SERVER_ENV.current_currency) : getCurrentCoin();
  return { currencyType: isFiat ? 'fiat' : 'coin', currency: typeof currency === 'string' ? currency : usual };
}
