import { selectServerEnv } from '@/core/env';
import { getCountryCodesByCurrency } from '@/core/payment-accounts';
import { selectTestingFeatures } from '@/core/session';
import type { RootState } from '@/core/store';

/** Whose fees hold for money that several countries share. */
export const countryOfDeposit = (currency: string) => getCountryCodesByCurrency(currency)[0] ?? '';

/** Whether a deposit of this money costs its user something. */
export const createShouldShowDepositFeeSelector = (currency: string) => (state: RootState) => {
  const isTaken = selectTestingFeatures(state)?.apply_deposit_fee || selectServerEnv(state, 'apply_fiat_deposit_fee');
  const countries = selectServerEnv(state, 'show_deposit_fee_countries');
  return Boolean(isTaken && countries?.includes(countryOfDeposit(currency)));
};
