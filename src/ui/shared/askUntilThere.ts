import { reportError } from '@/core/analytics';

/** A line that broke is often back within seconds. */
const PAUSE = 3000;

/**
 * Fetches code, and asks again every few seconds while it does not arrive. Ends with the function that is given back.
 * `onFailure` hears of the first failure, which is reported.
 */
export function askUntilThere<Code>(
  load: () => Promise<Code>,
  onArrival: (code: Code) => void,
  onFailure?: () => void,
): () => void {
  let isOver = false;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const ask = (isFirst: boolean) =>
    load().then(
      code => isOver || onArrival(code),
      error => {
        if (isOver) return;
        timer = setTimeout(ask, PAUSE, false);
        if (!isFirst) return;
        reportError(error);
        onFailure?.();
      },
    );
  void ask(true);
  return () => {
    isOver = true;
    clearTimeout(timer);
  };
}
