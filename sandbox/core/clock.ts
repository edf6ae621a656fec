/** The sandbox's time: it runs like the real one, can start on any day and can be moved forward by hand. */
export interface Clock {
  /** Milliseconds since the epoch. */
  now(): number;
  /** Unix seconds, as the exchange's records carry them. */
  seconds(): number;
  after(ms: number, task: () => void): () => void;
  every(ms: number, task: () => void): () => void;
  /** Moves time forward; everything that was due on the way happens, in order. What recurs does so less often then. */
  advance(ms: number): void;
  /** Time stands still, or runs again from there. `advance` moves it all the same. */
  hold(holds: boolean): void;
  stop(): void;
}

interface Task {
  due: number;
  order: number;
  run: () => void;
}

/** So often recurs what fills a leap of weeks: nobody waits for each visitor of the market. */
const MOST_IN_A_LEAP = 50;

export function makeClock({ start = Date.now(), running = true }: { start?: number; running?: boolean } = {}): Clock {
  let shift = start - Date.now();
  let frozen = running ? undefined : start;
  let order = 0;
  let leap = 0;
  let tasks: Task[] = [];
  const now = () => frozen ?? Date.now() + shift;

  const runDue = () => {
    for (;;) {
      const next = tasks.filter(task => task.due <= now()).sort((a, b) => a.due - b.due || a.order - b.order)[0];
      if (!next) return;
      tasks = tasks.filter(task => task !== next);
      next.run();
    }
  };
  const after = (ms: number, run: () => void) => {
    order += 1;
    const task = { due: now() + ms, order, run };
    tasks.push(task);
    return () => {
      tasks = tasks.filter(other => other !== task);
    };
  };
  const tick = () => {
    try {
      runDue();
    } catch (error) {
      console.error(error); // one task that fails must not stop the whole exchange
    }
  };
  const ticking = running ? setInterval(tick, 50) : undefined;

  return {
    now,
    seconds: () => Math.floor(now() / 1000),
    after,
    every(ms, run) {
      let cancel = () => {};
      const again = () => {
        cancel = after(Math.max(ms, leap / MOST_IN_A_LEAP), () => {
          again();
          run();
        });
      };
      again();
      return () => cancel();
    },
    advance(ms) {
      leap = ms;
      const end = now() + ms;
      for (;;) {
        const due = Math.min(...tasks.map(task => task.due));
        if (due > end) break;
        if (frozen === undefined) shift += Math.max(0, due - now());
        else frozen = Math.max(frozen, due);
        runDue();
      }
      if (frozen === undefined) shift += Math.max(0, end - now());
      else frozen = end;
      leap = 0;
    },
    hold(holds) {
      const here = now();
      frozen = holds ? here : undefined;
      shift = here - Date.now();
    },
    stop: () => clearInterval(ticking),
  };
}
