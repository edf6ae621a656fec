import { usernameRegex } from '@/core/session/access';
import type { FirstChoices } from '../form/useWithdrawalForm';
import { offeredWays } from '../form/ways';

const text = (value: unknown) => (typeof value === 'string' ? value.trim() : '');

/** What an address asks for, as far as it can be had. Anybody can write one. */
export function firstChoices(params: Record<string, unknown>): FirstChoices {
  const coinCurrency = text(params.coinCurrency).toLowerCase();
  const ways = offeredWays(coinCurrency, null).flatMap(group => group.ways);
  const username = text(params.username).toLowerCase();
  return {
    coinCurrency,
    withdrawalType: ways.find(({ type }) => type === params.withdrawalType)?.type,
    username: usernameRegex.test(username) ? username : undefined,
  };
}
