import { reportError } from '@/core/analytics';

/** In ms: a line that broke is often back within seconds. Each pause is twice as long as the one before. */
const FIRST_PAUSE = 2000;
const LONGEST_PAUSE = 16_000;

/**
 * Fetches code, and asks again, slower and slower, until it is there. Ends with the function that is given back.
 * `onFailure` hears of the first failure, which is reported. In a browser that takes some seconds already: the loader of
 * its code tries by itself first.
 */
export function askUntilThere<Code>(
  load: () => Promise<Code>,
  onArrival: (code: Code) => void,
  onFailure?: () => void,
): () => void {
  let isOver = false;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const ask = (pause: number) =>
    load().then(
      code => isOver || onArrival(code),
      error => {
        if (isOver) return;
        timer = setTimeout(ask, pause, Math.min(2 * pause, LONGEST_PAUSE));
        if (pause > FIRST_PAUSE) return;
        reportError(error);
        onFailure?.();
      },
    );
  void ask(FIRST_PAUSE);
  return () => {
    isOver = true;
    clearTimeout(timer);
  };
}

/** For whoever cannot go on without it. */
export const untilThere = <Code>(load: () => Promise<Code>) =>
  new Promise<Code>(resolve => void askUntilThere(load, resolve));
