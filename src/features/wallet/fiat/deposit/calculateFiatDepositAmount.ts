import { type Amount, parseFloatAmount } from '@/core/amounts';
import { SERVER_ENV } from '@/core/env/globals';
import type { AmountLimits } from '@/core/env/records';

interface Depositor {
  /** Lower case. */
  fiatCurrency: string;
  currentUser?: { level_name?: string };
}

/** How much money one deposit can be, for this user. */
export function fiatDepositLimits({ fiatCurrency, currentUser }: Depositor): Partial<AmountLimits> {
  const { fiat_deposit_limits, fiat_deposit_limits_by_level, fiat_deposit_limits_by_level_enabled } = SERVER_ENV;
  const limits =
    fiat_deposit_limits_by_level_enabled?.[fiatCurrency] && currentUser
      ? fiat_deposit_limits_by_level?.[fiatCurrency]?.[currentUser.level_name ?? '']
      : fiat_deposit_limits?.[fiatCurrency];
  return limits ?? {};
}

/** What somebody deposits who needs an amount: as much, but no less and no more than one deposit can be. */
export function calculateFiatDepositAmount({ fiatAmount, ...depositor }: Depositor & { fiatAmount: Amount }) {
  const { min = 0, max } = fiatDepositLimits(depositor);
  const enough = Math.max(parseFloatAmount(fiatAmount), parseFloatAmount(min));
  return max === undefined ? enough : Math.min(enough, parseFloatAmount(max));
}
