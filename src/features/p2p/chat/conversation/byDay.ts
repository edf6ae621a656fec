import type { TradeMessage } from '../../trade-room/records';

/** Messages below the name of their day. */
export type Days = Record<string, TradeMessage[]>;

/** All but the first messages, so many of them; a day that they end in lacks only those. */
export function withoutFirst(days: Days, count: number): Days {
  let left = count;
  const rest = Object.entries(days).map(([day, messages]) => {
    const shown = messages.slice(left);
    left = Math.max(0, left - messages.length);
    return [day, shown] as const;
  });
  return Object.fromEntries(rest.filter(([, messages]) => messages.length > 0));
}

/** `nameOf` says how a day is called, given in unix seconds. */
export function byDay(messages: TradeMessage[] = [], nameOf: (at: number) => string): Days {
  const days: Days = {};
  for (const message of messages) {
    const name = nameOf(message.created_at_timestamp);
    days[name] ??= [];
    days[name].push(message);
  }
  return days;
}
