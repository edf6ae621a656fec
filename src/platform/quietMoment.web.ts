/** In ms: so long nothing has moved and nobody has typed. */
const QUIET = 1000;
/** A reader who never rests does not hold it up for ever. */
const LONGEST_WAIT = 15_000;
const movements = ['scroll', 'wheel', 'touchmove', 'pointerdown', 'keydown'];
/** Also in lists that scroll by themselves. */
const anywhere = { capture: true, passive: true };

/** Safari has no such moments to offer. */
const whenIdle = globalThis.requestIdleCallback ?? ((begin: () => void) => setTimeout(begin));

/** Begins something that may take a moment when nobody notices it: a slow phone stands still for as long. */
export function inQuietMoment(begin: () => void) {
  const latest = Date.now() + LONGEST_WAIT;
  let lastMoved = Date.now();
  // Comes several times in each frame of a flick: looking at the clock holds none of them up, a new timer each time does.
  const noteMove = () => {
    lastMoved = Date.now();
  };
  const wait = () => {
    const left = Math.min(lastMoved + QUIET, latest) - Date.now();
    if (left > 0) return void setTimeout(wait, left);
    for (const movement of movements) window.removeEventListener(movement, noteMove, anywhere);
    whenIdle(() => begin(), { timeout: 5000 });
  };
  for (const movement of movements) window.addEventListener(movement, noteMove, anywhere);
  wait();
}
