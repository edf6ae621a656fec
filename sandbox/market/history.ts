const HOUR = 3600_000;

/** Slow and quick waves of a price: how long each takes, and how much of the price it moves. */
const waves = [
  [960 * HOUR, 0.12],
  [216 * HOUR, 0.06],
  [48 * HOUR, 0.03],
  [10 * HOUR, 0.012],
  [2 * HOUR, 0.005],
  [HOUR / 3, 0.002],
  [HOUR / 15, 0.0008],
] as const;

/** A number from -1 to 1 that is always the same for the same two numbers. */
function scatter(seed: number, step: number) {
  let t = Math.imul(seed ^ 0x9e3779b9, 0x85ebca6b) ^ Math.imul(step | 0, 0xc2b2ae35);
  t = Math.imul(t ^ (t >>> 15), 0x2c1b3c6d);
  t = Math.imul(t ^ (t >>> 12), 0x297a2d39);
  return ((t ^ (t >>> 15)) >>> 0) / 2147483648 - 1;
}

/** How far a price stood from its middle at a moment: repeats itself for the same seed, and runs without jumps. */
export const driftAt = (seed: number, at: number) =>
  waves.reduce((sum, [length, height], order) => {
    const step = Math.floor(at / length);
    const part = at / length - step;
    const smooth = part * part * (3 - 2 * part);
    const from = scatter(seed + order, step);
    return sum + height * (from + (scatter(seed + order, step + 1) - from) * smooth);
  }, 0);
