import { getServerEnvFromStore } from '@/core/env';
import { selectUserId } from '@/core/session';
import { jstorage } from '@/core/storage';
import { getState } from '@/core/store';
import type { FiatAccount } from './records';

export const accountKey = (currency: string) => `account:${currency}`;
export const currentFiatAccountKey = () => accountKey(getServerEnvFromStore('current_currency', '').toLowerCase());

let found: FiatAccount | undefined;

/** The user's account of the country's money, as it was when it was first asked for. */
export function currentFiatAccount() {
  const userId = selectUserId(getState());
  found ??= jstorage.get<FiatAccount>(currentFiatAccountKey());
  // The next user of the device never gets the account of the last one.
  if (found?.user_id !== userId) found = undefined;
  return found;
}
