import { type Amount, subtract } from '@/core/amounts';
import { useServerEnv } from '@/core/env';

/** What is locked, without the part that is no business of the wallet. */
export const useShownFrozen = (frozen: Amount, hidden: Amount = Number.NaN) =>
  useServerEnv('hide_specific_frozen_balance_from_wallet_page') ? subtract(frozen, hidden) : frozen;
