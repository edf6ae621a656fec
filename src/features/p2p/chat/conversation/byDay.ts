import type { TradeMessage } from '../../trade-room/records';

/** Messages below the name of their day. */
export type Days = Record<string, TradeMessage[]>;

/** The newest messages, so many at most; a day that begins before them lacks its first ones. */
export function newestOf(days: Days, most: number): Days {
  const shown: [string, TradeMessage[]][] = [];
  let left = most;
  for (const [day, messages] of Object.entries(days).reverse()) {
    if (left <= 0) break;
    shown.unshift([day, messages.slice(-left)]);
    left -= messages.length;
  }
  return Object.fromEntries(shown);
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
