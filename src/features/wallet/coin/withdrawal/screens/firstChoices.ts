import { usernameRegex } from '@/core/session/access';
import type { FirstChoices } from '../form/useWithdrawalForm';

const text = (value: unknown) => (typeof value === 'string' ? value.trim().toLowerCase() : '');

/** What an address asks for. Anybody can write one, so the form sees what of it can be had. */
export function firstChoices(params: Record<string, unknown>): FirstChoices {
  const username = text(params.username);
  return {
    coinCurrency: text(params.coinCurrency),
    withdrawalType: text(params.withdrawalType) || undefined,
    username: usernameRegex.test(username) ? username : undefined,
  };
}
