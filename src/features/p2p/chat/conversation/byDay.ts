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

/** In seconds. Wherever one is, a day begins at a full quarter of an hour. */
const QUARTER = 900;

/** `nameOf` says how a day is called, given in unix seconds. For thousands of messages that takes long. */
export function byDay(messages: TradeMessage[] = [], nameOf: (at: number) => string): Days {
  const names = new Map<number, string>();
  const days: Days = {};
  for (const message of messages) {
    const at = message.created_at_timestamp;
    const quarter = Math.floor(at / QUARTER);
    const name = names.get(quarter) ?? nameOf(at);
    names.set(quarter, name);
    days[name] ??= [];
    days[name].push(message);
  }
  return days;
}
