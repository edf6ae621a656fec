import Big from 'big.js';
import type { ServerEnv } from '@/core/env/records';
import type { SandboxUser } from '../../../core/users';

/**
 * What reaches the wallet of an amount that was paid in. The fee is that of the amount which arrives, as the app counts
 * it; so between two tiers as much arrives as the lower one allows.
 */
export function arriving(paid: Big.BigSource, country: string, env: ServerEnv, { record }: SandboxUser) {
  const { apply_fiat_deposit_fee, show_deposit_fee_countries, deposit_fee_by_country } = env;
  const isTaken = apply_fiat_deposit_fee || record.testing_features?.apply_deposit_fee;
  const tiers = isTaken && show_deposit_fee_countries?.includes(country) && deposit_fee_by_country?.[country];
  if (!tiers) return new Big(paid);
  return tiers
    .map(({ to, fee }) => {
      const rest = new Big(paid).minus(fee);
      return to && rest.gt(to) ? new Big(to) : rest;
    })
    .reduce((most, one) => (one.gt(most) ? one : most), new Big(0));
}
