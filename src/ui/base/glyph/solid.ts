import type { Shape } from '@/platform/drawingRecord';

/** A surface without an outline; a part inside another is cut out of it. */
export const solid = (d: string): Shape[] => [
  ['path', { d, fill: 'currentColor', stroke: 'none', fillRule: 'evenodd' }],
];
export const DISC = 'M12 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20z';
export const TILE = 'M6 2h12a4 4 0 0 1 4 4v12a4 4 0 0 1-4 4H6a4 4 0 0 1-4-4V6a4 4 0 0 1 4-4z';
