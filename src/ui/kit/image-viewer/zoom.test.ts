/*
 * Plays fingers on the zoom logic without drawing anything and checks the pose it reports. `open`
 * builds a fresh zoom over a 400 by 800 viewer with a 400 by 300 picture and keeps the last pose.
 */
import { type Finger, makeZoom, type Pose, RESTING } from './zoom';

const viewer = { width: 400, height: 800 };
const at = (pageX: number, pageY: number): Finger => ({ pageX, pageY });

function open() {
  let pose: Pose = RESTING;
  const onClose = jest.fn();
  const zoom = makeZoom({
    sizes: () => ({ viewer, picture: { width: 400, height: 300 } }),
    onPose: next => {
      pose = next;
    },
    onClose,
  });
  // Each drag starts 1000 ms after the one before, so two in a row do not count as a double tap.
  let time = 0;
  const drag = (dx: number, dy: number) => {
    time += 1000;
    zoom.start([at(200, 400)], time);
    // The first move only sets the point that later steps are measured from; without it the drag
    // would move nothing.
    zoom.move([at(200, 400)], 0, 0);
    zoom.move([at(200 + dx, 400 + dy)], dx, dy);
    zoom.end(1, dx, dy);
  };
  const pinch = (from: number, to: number) => {
    zoom.start([at(200 - from / 2, 400), at(200 + from / 2, 400)], 5000);
    // Likewise the first width is only remembered, and the second changes the scale by the
    // difference / 200.
    for (const width of [from, to]) zoom.move([at(200 - width / 2, 400), at(200 + width / 2, 400)], 0, 0);
  };
  return { zoom, drag, pinch, onClose, pose: () => pose };
}

test('a double tap zooms in on the tapped point, and the next one out again', () => {
  const { zoom, pose } = open();
  const taps = [1000, 1250, 1500, 1700].map(time => {
    zoom.start([at(100, 400)], time);
    return pose().scale;
  });
  // The third tap begins a new pair: the second has used up the first.
  expect(taps).toEqual([1, 2.5, 2.5, 1]);
});

test('the tapped point stays under the finger', () => {
  const { zoom, pose } = open();
  zoom.start([at(100, 300)], 1000);
  zoom.start([at(100, 300)], 1200);
  const { scale, x, y } = pose();
  const middle = { x: viewer.width / 2, y: viewer.height / 2 };
  // By hand: x is (200 - 100) * 1.5 / 2.5 = 60, and 200 + 2.5 * (100 - 200 + 60) is 100 again.
  expect([middle.x + scale * (100 - middle.x + x), middle.y + scale * (300 - middle.y + y)]).toEqual([100, 300]);
});

test('a pinch stops at its limits', () => {
  const { pinch, pose } = open();
  // Unlimited, this would give 1 + 2990 / 200 = 15.95.
  pinch(10, 3000);
  expect(pose().scale).toBe(10);
  pinch(3000, 10);
  expect(pose().scale).toBe(0.1);
});

test('pulled down far enough, the picture closes; else it comes back', () => {
  const { drag, onClose, pose } = open();
  // Shrinks to 0.8, but 200 is not beyond the 250 needed to close; the next drag, 300, is.
  drag(0, 200);
  expect(pose()).toEqual(RESTING);
  expect(onClose).not.toHaveBeenCalled();
  drag(0, 300);
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('however far it is pulled, the picture neither vanishes nor turns upside down', () => {
  const { zoom, pose } = open();
  zoom.start([at(200, 0)], 5000);
  // The step of 1200 from 300 to 1500 would take the scale from 0.3 to -0.9 without the lower
  // limit.
  for (const dy of [0, 700, 300, 1500, 2900]) zoom.move([at(200, dy)], 0, dy);
  expect(pose().scale).toBe(0.1);
  expect(Number.isFinite(pose().y)).toBe(true);
});

test('a zoomed picture that was moved too far comes back until its edge meets the edge of the viewer', () => {
  const { zoom, pinch, pose } = open();
  pinch(100, 300); // twice as large: 800 wide, 600 high
  zoom.move([at(0, 0)], 0, 0);
  // At scale 2 this shifts by x 450, y 50. The room is (800 - 400) / 2 / 2 = 100 sideways and 0 in
  // height, as 600 fits into 800.
  zoom.move([at(900, 100)], 900, 100);
  zoom.end(2, 900, 100);
  expect(pose()).toEqual({ scale: 2, x: 100, y: 0 });
});
