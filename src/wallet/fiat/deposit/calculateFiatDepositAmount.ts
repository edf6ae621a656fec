import { type Amount, parseFloatAmount } from '@/core/amounts';
import { SERVER_ENV } from '@/core/env/globals';

interface WantedDeposit {
  fiatAmount: Amount;
  /** Lower case. */
  fiatCurrency: string;
  currentUser?: { level_name?: string };
}

/** What somebody deposits who needs an amount: as much, but no less and no more than one deposit can be. */
export function calculateFiatDepositAmount({ fiatAmount, fiatCurrency, currentUser }: WantedDeposit) {
  const { fiat_deposit_limits, fiat_deposit_limits_by_level, fiat_deposit_limits_by_level_enabled } = SERVER_ENV;
  const { min = 0, max } =
    (fiat_deposit_limits_by_level_enabled?.[fiatCurrency] && currentUser
      ? fiat_deposit_limits_by_level?.[fiatCurrency]?.[currentUser.level_name ?? '']
      : fiat_deposit_limits?.[fiatCurrency]) ?? {};
  const enough = Math.max(parseFloatAmount(fiatAmount), parseFloatAmount(min));
  return max === undefined ? enough : Math.min(enough, parseFloatAmount(max));
}
