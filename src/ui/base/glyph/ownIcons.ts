/*
 * Maps icon names to shapes that useDrawing looks up. Most entries send a path through solid,
 * whose even-odd fill makes a mark laid inside DISC or TILE a hole showing the background. Both
 * versions of useDrawing spread this table after FIRST_ICONS, so a name found in both gets the
 * drawing from here.
 */
import type { Shape } from '@/platform/drawingRecord';
import { DISC, solid, TILE } from './solid';

/** Drawings that the icon set lacks, on its field of 24 by 24. */
const TICK = 'M17.9 8.9l-1.5-1.5L10.5 13.3 7.6 10.4 6.1 11.9l4.4 4.4z';
const CROSS = 'M8.6 7.2L7.2 8.6 10.6 12l-3.4 3.4 1.4 1.4L12 13.4l3.4 3.4 1.4-1.4L13.4 12l3.4-3.4-1.4-1.4L12 10.6z';
const STAR = 'M12 6.8L13.4 10.4L17.2 10.6L14.2 13L15.2 16.7L12 14.6L8.8 16.7L9.8 13L6.8 10.6L10.6 10.4z';
/**
 * Its farthest corner, (6, 6.5), is about 8.1 from the centre at (12, 12), within the disc's
 * radius of 10, so the whole letter is cut out.
 */
const LETTER_V = 'M6 6.5h3.1L12 14.3l2.9-7.8H18L13.4 18h-2.8z';

const downTriangle = solid('M6 9h12l-6 7z');
/**
 * One array under three names: changing it in place would change all three.
 */
const filledTick = solid(DISC + TICK);

export const OWN_ICONS: Record<string, Shape[]> = {
  'down-dir': downTriangle,
  'up-dir': solid('M6 15h12l-6-7z'),
  'left-dir': solid('M15 6v12l-7-6z'),
  'right-dir': solid('M9 6v12l7-6z'),
  circle: solid(DISC),
  online: solid(DISC),
  offline: solid(DISC),
  'circle-empty': [['circle', { cx: 12, cy: 12, r: 9 }]],
  'double-circle': [
    ['circle', { cx: 12, cy: 12, r: 9 }],
    ['circle', { cx: 12, cy: 12, r: 4, fill: 'currentColor' }],
  ],
  'checkbox-selected': solid(TILE + TICK),
  'ok-circled': filledTick,
  'ok-filled-circled': filledTick,
  'checkmark-circle': filledTick,
  'ok-outline-circled': [
    ['circle', { cx: 12, cy: 12, r: 9 }],
    ['path', { d: 'm8.5 12 2.5 2.5 4.5-5' }],
  ],
  'close-white-round': solid(DISC + CROSS),
  'star-filled': solid('M12 2.5l2.9 6 6.6.9-4.8 4.6 1.2 6.5L12 17.4l-5.9 3.1 1.2-6.5-4.8-4.6 6.6-.900z'),
  'star-circle': solid(DISC + STAR),
  'like-active': solid('M12 20.5S3 15 3 8.8A4.8 4.8 0 0 1 12 6.5a4.8 4.8 0 0 1 9 2.3C21 15 12 20.5 12 20.5z'),
  'vantorix-round': solid(DISC + LETTER_V),
  'vantorix-mobile-app-icon': solid(TILE + LETTER_V),
};
