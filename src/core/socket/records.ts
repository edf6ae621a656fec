/** One message of the socket service: whatever it tells stands beside its channel and event. */
export type SocketMessage<Facts = Record<string, unknown>> = { channel: string; event: string } & Facts;

/** The name under which the messages of one kind on one channel arrive. */
export const calculateEventFullName = (channel: string, event: string) => `socket:${channel}:${event}`;

/** A room of the user's own: its name begins with their number. */
export const isPrivate = (room: string) => /^\d+:/.test(room);

/** Each currency has its own channel for the rates of the market's offers, such as "vnd_ads_rates". */
export const isAdsRates = (channel: string) => channel.endsWith('_ads_rates');
