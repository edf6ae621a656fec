import { settings } from '@/platform/settings';
import { isWeb } from '@/platform/target';

/** Rates change too often to draw a screen anew for each message: what is shown looks again after this many ms. */
const LOOK_AGAIN = settings.ENV_NAME === 'test' ? (isWeb ? 10 : 100) : 3000;
/** A list shows hundreds of prices. Drawn all at once they would stop whoever is scrolling. */
const LOOKS_A_FRAME = 20;
const FRAME = 16;

const onlookers = new Set<() => void>();
let timer: ReturnType<typeof setInterval> | undefined;

function lookAgain(waiting: (() => void)[]) {
  for (const look of waiting.splice(0, LOOKS_A_FRAME)) if (onlookers.has(look)) look();
  if (waiting.length > 0) setTimeout(lookAgain, FRAME, waiting);
}

/** Subscribes to the passing of time, with one timer for all. */
export function everyMoment(look: () => void) {
  const own = () => look(); // the same function may look twice
  onlookers.add(own);
  timer ??= setInterval(() => lookAgain([...onlookers]), LOOK_AGAIN);
  return () => {
    onlookers.delete(own);
    if (onlookers.size > 0) return;
    clearInterval(timer);
    timer = undefined;
  };
}

/** For figures that somebody waits for, such as the first ones. */
export const lookNow = () => lookAgain([...onlookers]);
