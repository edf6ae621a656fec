/*
 * Checks `placePanel` against a fixed screen, for both alignments, too little room below, a panel
 * that is too tall and a wide toggle.
 */
import { placePanel } from './place';

const screen = { width: 390, height: 844 };
const toggle = { x: 300, y: 100, width: 80, height: 44 };
const panel = { width: 200, height: 300 };

// First row: top is 100 + 44 + 4 = 148, and left is held at 390 - 200 - 8 = 182.
test.each([
  ['below its toggle, within the screen', toggle, panel, 'left', { top: 148, left: 182 }],
  ['in line with the right edge', toggle, panel, 'right', { top: 148, left: 180 }],
  ['above where there is no room below', { ...toggle, y: 700 }, panel, 'left', { bottom: 148 }],
  ['where there is more room, and no higher than that', toggle, { ...panel, height: 2000 }, 'left', { maxHeight: 688 }],
  ['as wide as its toggle', { ...toggle, x: 16, width: 358 }, panel, 'left', { left: 16, minWidth: 358 }],
] as const)('a panel stands %s', (_, area, size, align, place) =>
  expect(placePanel(area, size, screen, align)).toMatchObject(place),
);
