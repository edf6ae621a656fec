import { getServerEnvFromStore } from '@/core/env';
import type { CurrentUserRecord } from '@/core/session/records';

/** From here on the country of somebody's papers no longer counts. */
const KNOWN_EVERYWHERE = 4;

/** Whether somebody may open a trade or publish an offer in a country. `side` is what they themselves do. */
export function allowCreating(
  kind: 'trade' | 'offer',
  side: 'buy' | 'sell',
  user: Pick<CurrentUserRecord, 'level' | 'trading_countries' | 'doc_country'> | undefined,
  country: string,
): boolean {
  if (kind === 'trade' && side === 'buy') return true;
  if (kind === 'offer' && side === 'sell') return true;
  if ((user?.level ?? 0) >= KNOWN_EVERYWHERE) return true;
  const open = [
    ...(getServerEnvFromStore('custom_countries') ?? []),
    ...(user?.trading_countries ?? []),
    user?.doc_country,
  ];
  return open.some(one => one?.toLowerCase() === country.toLowerCase());
}
