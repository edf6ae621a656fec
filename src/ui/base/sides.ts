import type { Alignment } from './palette';

/** Where something aligned to a side stands in a flex box. */
export const SIDES = { left: 'flex-start', center: 'center', right: 'flex-end' } as const satisfies Record<
  Alignment,
  string
>;
