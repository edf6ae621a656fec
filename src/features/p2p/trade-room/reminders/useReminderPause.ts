import { useMemo, useState } from 'react';
import { serverNow } from '@/core/clock';
import { parseMoment } from '@/core/dates';
import { isTestEnv } from '@/platform/target';
import type { TradeRecord } from '../records';

const PAUSE = isTestEnv ? 0 : 3 * 60_000;

/** How long the partner is left in peace, in ms: first after the trade has reached them, then after each reminder. */
export function useReminderPause({ paid_at, created_at }: TradeRecord) {
  const [until, setUntil] = useState(() => {
    const since = parseMoment(paid_at ?? created_at)?.valueOf() ?? 0;
    return Math.min(since, serverNow()) + PAUSE;
  });
  return {
    pause: useMemo(() => Math.max(0, until - serverNow()), [until]),
    begin: () => setUntil(serverNow() + PAUSE),
    end: () => setUntil(0),
  };
}
