import { type Amount, applyDepositFee, parseFloatAmount, subtract } from '@/core/amounts';
import { selectServerEnv } from '@/core/env';
import { getCountryCodesByCurrency } from '@/core/payment-accounts';
import { selectCurrentUser, selectTestingFeatures } from '@/core/session';
import type { RootState } from '@/core/store';

/** Whose fees hold for money that several countries share. */
export const countryOfDeposit = (currency: string) => getCountryCodesByCurrency(currency)[0] ?? '';

/** Whether a deposit of this money costs its user something. */
export const createShouldShowDepositFeeSelector = (currency: string) => (state: RootState) => {
  const isTaken = selectTestingFeatures(state)?.apply_deposit_fee || selectServerEnv(state, 'apply_fiat_deposit_fee');
  const countries = selectServerEnv(state, 'show_deposit_fee_countries');
  return Boolean(isTaken && countries?.includes(countryOfDeposit(currency)));
};

/** What is kept of an amount that was sent; nothing where deposits are free. */
export const createDepositFeeSelector = (sent: Amount, currency: string) => (state: RootState) => {
  if (!createShouldShowDepositFeeSelector(currency)(state)) return undefined;
  const country = countryOfDeposit(currency);
  const user = selectCurrentUser(state);
  return selectServerEnv(state, 'deposit_fee_by_country')?.[country]?.find(
    ({ fee }) => applyDepositFee(subtract(sent, fee), country, user) === parseFloatAmount(sent),
  )?.fee;
};
