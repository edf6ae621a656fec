/*
 * Composes the three pictures of the landing page from small groups of shapes, all in the
 * coordinates of one field. Helpers place a person, a bank or a coin around a given centre, so a
 * motif can be moved by changing two numbers. Deposit and withdrawal differ only in the direction
 * of the arrowhead.
 */
import type { Shape } from '@/platform/drawingRecord';
import { COLORS } from '@/ui/kit/config/colors';

/** The field that all of them are drawn on. */
export const PICTURE = { width: 490, height: 540 };

/**
 * Fills a shape and turns its outline off.
 */
const solid = (fill: string) => ({ fill, stroke: 'none' });
const { white, purple, violet150, violet200, violet700, violet800 } = { ...COLORS, purple: COLORS.primaryA };

/** The earth, which each of the pictures is about: money goes from one person to another. */
const earth: Shape[] = [
  ['circle', { cx: 245, cy: 280, r: 180, fill: white }],
  ['ellipse', { cx: 245, cy: 280, rx: 80, ry: 180 }],
  ['path', { d: 'M245 100v360M65 280h360M92 190h306M92 370h306' }],
];

/**
 * Both parts are placed relative to the centre: for 380, 170 the head lies at 380, 158 and the
 * shoulders start at 356, 194.
 */
const person = (x: number, y: number): Shape[] => [
  ['circle', { cx: x, cy: y, r: 46, ...solid(violet700) }],
  ['circle', { cx: x, cy: y - 12, r: 13, ...solid(white) }],
  ['path', { d: `M${x - 24} ${y + 24}a24 22 0 0 1 48 0z`, ...solid(white) }],
];

const bank = (x: number, y: number): Shape[] => [
  ['circle', { cx: x, cy: y, r: 46, ...solid(violet800) }],
  ['path', { d: `M${x - 24} ${y - 8}l24-16 24 16z`, ...solid(white) }],
  ['path', { d: `M${x - 15} ${y}v14m15-14v14m15-14v14M${x - 24} ${y + 22}h48`, stroke: white, strokeWidth: 5 }],
];

/**
 * The inner ring is 8 smaller than the coin, 18 for the usual 26 and 12 for 20, so r has to stay
 * above 8.
 */
const coin = (x: number, y: number, r = 26): Shape[] => [
  ['circle', { cx: x, cy: y, r, ...solid(purple) }],
  ['circle', { cx: x, cy: y, r: r - 8, stroke: white }],
];

/** From the lower left to the upper right, or back. */
const way = (isBack: boolean): Shape[] => [
  ['path', { d: 'M130 376C150 250 230 190 330 178', stroke: purple, strokeWidth: 6, strokeDasharray: '2 16' }],
  ['path', { d: isBack ? 'M112 346l16 30 26-20' : 'M306 158l26 20-22 24', stroke: purple, strokeWidth: 6 }],
];

/**
 * Each bar is 50 higher than the one before and starts 50 further up, so all end at 440: 400 + 40
 * for the first, 250 + 190 for the last.
 */
const bars: Shape[] = [120, 180, 240, 300].map((x, at) => [
  'rect',
  {
    x,
    y: 400 - at * 50,
    width: 40,
    height: 40 + at * 50,
    rx: 4,
    ...solid(at === 3 ? purple : at === 2 ? violet200 : violet150),
  },
]);

/**
 * The earth leads each list as the background, followed by the motifs. The check with satisfies
 * keeps the three names known to the type.
 */
export const pictures = {
  deposit: [...earth, ...way(false), ...bank(120, 420), ...person(380, 170), ...coin(205, 246)],
  withdrawal: [...earth, ...way(true), ...bank(120, 420), ...person(380, 170), ...coin(205, 246)],
  income: [...earth, ...bars, ...coin(320, 200), ...coin(376, 240, 20)],
} satisfies Record<string, Shape[]>;
