interface Scene {
  width: number;
  height: number;
  /** Drawn with lines, in a field of 24 by 24. */
  sign: string;
  isOnDark?: boolean;
  /** People do it together; else one person looks at it. */
  together?: boolean;
}

/** What lines are drawn with. */
export const INK = '#5B2C83';

/** Head and shoulders, as high as one. */
const person = (x: number, y: number, size: number, color: string) =>
  `<g transform="translate(${x} ${y}) scale(${size})" fill="${color}"><circle cy="-.28" r=".2"/><path d="M-.36.5a.36.42 0 0 1 .72 0z"/></g>`;
const drawn = (sign: string, x: number, y: number, size: number) =>
  `<path d="${sign}" transform="translate(${x - size / 2} ${y - size / 2}) scale(${size / 24})" fill="none" stroke="${INK}" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round"/>`;
const line = (x: number, y: number, width: number, height: number, color: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${height / 2}" fill="${color}"/>`;

/** What a picture is about, and people who have to do with it. */
export function scene({ width, height, sign, isOnDark, together }: Scene) {
  const [here, there, dots] = isOnDark ? ['#C9ADDF', '#9B6DC0', '#E4D5F0'] : ['#8442A6', INK, INK];
  const unit = Math.min(width / 16, height / 9);
  const [x, y] = [width / 2, height / 2];
  if (together)
    return [
      person(x - 5 * unit, y, 3.6 * unit, here),
      person(x + 5 * unit, y, 3.6 * unit, there),
      ...[-3, -2.55, 2.55, 3].map(at => `<circle cx="${x + at * unit}" cy="${y}" r="${unit / 10}" fill="${dots}"/>`),
      `<circle cx="${x}" cy="${y}" r="${2.1 * unit}" fill="#fff"/>`,
      drawn(sign, x, y, 2.3 * unit),
      ...[-5, 5].map(at => line(x + (at - 1) * unit, y + 2.5 * unit, 2 * unit, unit / 4, '#C9ADDF')),
    ].join('');
  const left = x - 1.6 * unit;
  return [
    person(x - 4 * unit, y + 0.4 * unit, 4 * unit, here),
    `<rect x="${left}" y="${y - 2.9 * unit}" width="${6.6 * unit}" height="${5.8 * unit}" rx="${unit / 3}" fill="#fff"/>`,
    drawn(sign, left + 3.3 * unit, y - 0.8 * unit, 2.4 * unit),
    line(left + unit, y + 1.2 * unit, 4.6 * unit, unit / 4, '#C9ADDF'),
    line(left + unit, y + 1.9 * unit, 3 * unit, unit / 4, '#E4D5F0'),
  ].join('');
}
