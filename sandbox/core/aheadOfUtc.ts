const MINUTE = 60_000;

/** How far the clocks of a place are ahead of UTC at that moment, in ms. */
export function aheadOfUtc(at: number, timeZone: string) {
  const there = new Date(at).toLocaleString('sv-SE', { timeZone }); // "2026-03-01 09:30:00"
  return Math.round((Date.parse(`${there.replace(' ', 'T')}Z`) - at) / MINUTE) * MINUTE;
}
