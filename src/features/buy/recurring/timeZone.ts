import { formatDateTime } from '@/core/dates';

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

/** Browsers still call these places by names that their people have given up. */
const NAMES_OF_TODAY: Record<string, string | undefined> = { Saigon: 'Ho Chi Minh', Calcutta: 'Kolkata' };

/** A moment by the clocks of a place, written as everywhere: "04/01/2027 06:00". */
export function timeIn(timeZone: string, unixSeconds: number) {
  if (isOwnClock(timeZone)) return formatDateTime(unixSeconds);
  const [day, time] = new Intl.DateTimeFormat('en-GB', { timeZone, dateStyle: 'short', timeStyle: 'short' })
    .format(unixSeconds * 1000)
    .split(', ');
  return `${day} ${time}`;
}

/** "America/New_York" → "New York" */
export function placeOf(timeZone: string) {
  const place = timeZone.split('/').at(-1)?.replaceAll('_', ' ') ?? timeZone;
  return NAMES_OF_TODAY[place] ?? place;
}
