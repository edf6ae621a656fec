/** Where the device's clock belongs: "Asia/Ho_Chi_Minh". */
export const ownTimeZone = () => Intl.DateTimeFormat().resolvedOptions().timeZone;

const shown = (at: number, timeZone?: string) =>
  new Intl.DateTimeFormat('en', { timeZone, dateStyle: 'short', timeStyle: 'short' }).format(at);

/** Places have several names ("Asia/Saigon" too), so what counts is what their clocks show, in winter and in summer. */
export function isOwnClock(timeZone: string) {
  if (timeZone === ownTimeZone()) return true;
  const year = new Date().getFullYear();
  return [Date.UTC(year, 0), Date.UTC(year, 6)].every(at => shown(at, timeZone) === shown(at));
}

/** "America/New_York" → "New York" */
export const placeOf = (timeZone: string) => timeZone.split('/').at(-1)?.replaceAll('_', ' ') ?? timeZone;
