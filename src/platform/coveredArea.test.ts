import { pictureArea, seenArea } from './coveredArea';

const phone = { width: 390, height: 780 };

test('what is framed on the screen is what is cut out of a picture of another shape', () => {
  // As high as the screen, and too wide: 555 points of the picture are left and right of it.
  const wide = { width: 1500, height: 780 };
  const frame = { x: 15, y: 75, width: 360, height: 250 };
  expect(pictureArea(frame, phone, wide)).toEqual({ x: 570, y: 75, width: 360, height: 250 });
  expect(seenArea(pictureArea(frame, phone, wide), phone, wide)).toEqual(frame);
  expect(pictureArea(frame, phone, { width: 780, height: 1560 })).toEqual({ x: 30, y: 150, width: 720, height: 500 });
});

test('nothing is cut out beyond the edge of the picture', () => {
  const small = { width: 39, height: 78 };
  expect(pictureArea({ x: -20, y: 700, width: 500, height: 500 }, phone, small)).toEqual({
    x: 0,
    y: 70,
    width: 39,
    height: 8,
  });
});
