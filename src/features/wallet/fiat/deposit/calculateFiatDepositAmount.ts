import { type Amount, applyDepositFee, parseFloatAmount, withPrecision } from '@/core/amounts';
import { CURRENCY_PRECISION, SERVER_ENV } from '@/core/env/globals';
import type { AmountLimits } from '@/core/env/records';
import type { CurrentUserRecord } from '@/core/session/records';

interface Depositor {
  /** Lower case. */
  fiatCurrency: string;
  currentUser?: Pick<CurrentUserRecord, 'level_name' | 'testing_features'>;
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

const noMoreThan = (max: Amount | undefined, amount: number) =>
  max === undefined ? amount : Math.min(amount, parseFloatAmount(max));

/** What somebody deposits who needs an amount: as much in whole coins, but no less and no more than one deposit can be. */
export function calculateFiatDepositAmount(fiatAmount: Amount, depositor: Depositor) {
  const { min = 0, max } = fiatDepositLimits(depositor);
  const enough = Math.max(parseFloatAmount(fiatAmount), parseFloatAmount(min));
  const decimals = CURRENCY_PRECISION[depositor.fiatCurrency.toUpperCase()] ?? 2;
  return withPrecision(noMoreThan(max, enough), decimals, { roundUp: true });
}

/** What they send for it: with the country's fee, which counts for the most that one deposit can be. */
export const sumToDeposit = (fiatAmount: Amount, country: string, depositor: Depositor) =>
  noMoreThan(
    fiatDepositLimits(depositor).max,
    applyDepositFee(calculateFiatDepositAmount(fiatAmount, depositor), country, depositor.currentUser),
  );
