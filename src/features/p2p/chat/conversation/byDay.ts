import type { TradeMessage } from '../../trade-room/records';

/** Messages below the name of their day. */
export type Days = Record<string, TradeMessage[]>;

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
