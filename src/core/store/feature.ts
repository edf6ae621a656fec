import type { Slice } from './slice';

/** A long-running routine that waits for actions and does the work. */
export type Routine = () => Generator;

/** What a feature brings to the store. The phone app has them all from the start, a website page brings its own. */
export interface Feature {
  // biome-ignore lint/suspicious/noExplicitAny: slices of any state stand in one list
  slices?: Slice<any>[];
  /** By the name under which each runs; a name never runs twice. */
  routines?: Record<string, Routine>;
}
