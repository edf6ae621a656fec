export interface Size {
  width: number;
  height: number;
}

/** How the picture lies: scaled about the middle, then shifted by x and y, which the scale enlarges too. */
export interface Pose {
  scale: number;
  x: number;
  y: number;
}

export interface Finger {
  pageX: number;
  pageY: number;
}

export const RESTING: Pose = { scale: 1, x: 0, y: 0 };

const DOUBLE_TAP = 300; // ms
const DOUBLE_TAP_SCALE = 2.5;
const MAX_SCALE = 10;
const MIN_SCALE = 0.1;
const TAP = 10; // px that a finger may slip
const CLOSE_DISTANCE = 250;

const within = (low: number, value: number, high: number) => Math.min(high, Math.max(low, value));

interface ZoomOptions {
  /** The area that the picture can move in, and the picture as it is shown unscaled. */
  sizes(): { viewer: Size; picture: Size };
  /** The picture lies anew; it glides there when `isGliding`. */
  onPose(pose: Pose, isGliding: boolean): void;
  onClose(): void;
}

/** What fingers do with a picture: drag it, pinch it, tap it twice, pull it down to close it. */
export function makeZoom({ sizes, onPose, onClose }: ZoomOptions) {
  let pose = RESTING;
  let lastTap = 0;
  let last: { dx: number; dy: number } | undefined;
  let lastPinch: number | undefined;
  let pinchCentre = { x: 0, y: 0 };

  const lie = (next: Partial<Pose>, isGliding = false) => {
    pose = { ...pose, ...next };
    onPose(pose, isGliding);
  };

  const toggleZoom = ({ pageX, pageY }: Finger) => {
    const { viewer } = sizes();
    if (pose.scale !== 1) return lie(RESTING, true);
    // The point under the finger stays there.
    const shift = (middle: number, at: number) => ((middle - at) * (DOUBLE_TAP_SCALE - 1)) / DOUBLE_TAP_SCALE;
    lie({ scale: DOUBLE_TAP_SCALE, x: shift(viewer.width / 2, pageX), y: shift(viewer.height / 2, pageY) }, true);
  };

  const drag = (dx: number, dy: number) => {
    const step = last ? { x: dx - last.dx, y: dy - last.dy } : { x: 0, y: 0 };
    last = { dx, dy };
    const { scale } = pose;
    const shrinks = step.y > 0 && scale <= 1;
    lie({
      x: pose.x + step.x / scale,
      y: pose.y + step.y / scale,
      scale: shrinks ? Math.max(MIN_SCALE, scale - step.y / 1000) : scale,
    });
  };

  const pinch = (one: Finger, other: Finger) => {
    const distance = Math.round(Math.hypot(one.pageX - other.pageX, one.pageY - other.pageY) * 10) / 10;
    if (lastPinch !== undefined) {
      const scale = within(MIN_SCALE, pose.scale + (distance - lastPinch) / 200, MAX_SCALE);
      const change = scale - pose.scale;
      lie({
        scale,
        x: pose.x - (pinchCentre.x * change) / scale,
        y: pose.y - (pinchCentre.y * change) / scale,
      });
    }
    lastPinch = distance;
  };

  /** How far the picture may stay shifted: not at all where it fits, else until its edge meets the viewer's. */
  const room = (side: keyof Size) => {
    const { viewer, picture } = sizes();
    return Math.max(0, (picture[side] * pose.scale - viewer[side]) / 2 / pose.scale);
  };

  return {
    start(fingers: Finger[], time: number) {
      last = undefined;
      lastPinch = undefined;
      const [one, other] = fingers;
      if (!one) return;
      if (other) {
        const { viewer } = sizes();
        pinchCentre = {
          x: (one.pageX + other.pageX) / 2 - viewer.width / 2,
          y: (one.pageY + other.pageY) / 2 - viewer.height / 2,
        };
      } else if (time - lastTap < DOUBLE_TAP) {
        lastTap = 0;
        toggleZoom(one);
      } else lastTap = time;
    },

    /** `dx` and `dy` say how far the fingers came since the gesture began. */
    move(fingers: Finger[], dx: number, dy: number) {
      const [one, other] = fingers;
      if (one && other) pinch(one, other);
      else if (one) drag(dx, dy);
    },

    /** `ended` fingers were lifted. */
    end(ended: number, dx: number, dy: number) {
      const distance = Math.hypot(dx, dy);
      if (ended !== 1) {
        const [x, y] = [room('width'), room('height')];
        return lie({ x: within(-x, pose.x, x), y: within(-y, pose.y, y) }, true);
      }
      if (distance <= TAP) return;
      if (pose.scale < 1 && distance > Math.min(CLOSE_DISTANCE, sizes().viewer.height / 2)) return onClose();
      lie(
        {
          x: room('width') === 0 ? 0 : pose.x,
          y: room('height') === 0 ? 0 : pose.y,
          scale: Math.max(1, pose.scale),
        },
        true,
      );
    },
  };
}
