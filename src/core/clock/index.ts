/** How far the servers' clock is ahead of the device's, in ms. Many a phone is minutes or years off. */
let ahead = 0;

/** Answers name whole seconds and are on their way for a while: less than this is no difference. */
const SLACK = 3000;

/** The servers' time, in ms since the epoch. Whatever they set an end or a beginning to is compared with this. */
export const serverNow = () => Date.now() + ahead;

/** The same in unix seconds. */
export const serverSeconds = () => Math.floor(serverNow() / 1000);

/** Each answer says what time it is there. */
export function hearServerTime(date?: string | null) {
  const time = Date.parse(date ?? '');
  if (Math.abs(time - serverNow()) > SLACK) ahead = time - Date.now();
}

/** When this device's clock shows a moment of the servers': for timers and reminders that run on it. */
export const onThisDevice = (moment: number) => moment - ahead;
