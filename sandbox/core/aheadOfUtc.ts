const MINUTE = 60_000;
/** By time zone: to make one takes longer than to read it a hundred times. */
const clocks = new Map<string, Intl.DateTimeFormat>();

function clockOf(timeZone: string) {
  const known = clocks.get(timeZone);
  if (known) return known;
  const clock = new Intl.DateTimeFormat('sv-SE', { timeZone, dateStyle: 'short', timeStyle: 'medium' });
  clocks.set(timeZone, clock);
  return clock;
}

/** How far the clocks of a place are ahead of UTC at that moment, in ms. */
export function aheadOfUtc(at: number, timeZone: string) {
  const there = clockOf(timeZone).format(at); // "2026-03-01 09:30:00"
  return Math.round((Date.parse(`${there.replace(' ', 'T')}Z`) - at) / MINUTE) * MINUTE;
}
