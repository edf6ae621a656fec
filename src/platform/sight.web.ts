/** Not as long as the reader looks at another tab. */
export const isInSight = () => document.visibilityState !== 'hidden';

export function listenSight(handler: () => void) {
  document.addEventListener('visibilitychange', handler);
  return () => document.removeEventListener('visibilitychange', handler);
}
