/*
 * Builds pictures as SVG text. Most start with a strip cut from a scene of 400 by 600, then lay a
 * shade, figures or words over it, and end in the same outer frame. SVG paints in the order of the
 * text, so each template must name the background first and the words last.
 */
import { asText } from '../../../site/template';
import { type SceneName, scenes } from './scenes';

interface Size {
  width: number;
  height: number;
}

const FONT = 'font-family="Roboto,sans-serif" font-weight="700"';

const picture = ({ width, height }: Size, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}">${content}</svg>`;

/** A part of a scene that fills the picture; `middle` is the height in the scene that lies in its middle. */
const ground = ({ width, height }: Size, scene: SceneName, middle: number) => {
  // The strip has the picture's proportions at the scene's full width: 496 by 278 needs 400 × 278
  // / 496, about 224. A poster of 478 by 728 would need 609, so it gets all 600 and "slice" trims
  // its sides.
  const part = Math.min(600, (400 * height) / width);
  // Keeps the strip inside the scene. For 390 by 200 around 520 it is 205 high and would start at
  // 417; it is moved up to 395 so that it ends at 600.
  const top = Math.min(600 - part, Math.max(0, middle - part / 2));
  return `<svg width="${width}" height="${height}" viewBox="0 ${top} 400 ${part}" preserveAspectRatio="xMidYMid slice">${scenes[scene]}</svg>`;
};

export const part = (size: Size, scene: SceneName, middle = 310) => picture(size, ground(size, scene, middle));

const shade = ({ width, height }: Size, opacity: number) =>
  `<path fill="#1D1627" opacity="${opacity}" d="M0 0h${width}v${height}H0z"/>`;

/** The words break where their line is full. */
function lines(words: string, most: number) {
  const found: string[] = [];
  for (const word of words.split(' ')) {
    const longer = `${found.at(-1)} ${word}`;
    // Counts characters, not drawn width. With 13 allowed, "Share in what it earns" becomes "Share
    // in what" and "it earns"; a longer single word keeps a line to itself. The length check also
    // keeps the first word from joining a line that doesn't exist yet.
    if (found.length > 0 && longer.length <= most) found[found.length - 1] = longer;
    else found.push(word);
  }
  return found;
}

/**
 * y is the baseline of the first line, and each further one lies 1.2 font sizes lower: at size 48,
 * 108 is followed by 165.6.
 */
const written = (words: string, { x, y, size, most }: { x: number; y: number; size: number; most: number }) =>
  lines(words, most)
    .map(
      (line, at) =>
        `<text x="${x}" y="${y + at * size * 1.2}" ${FONT} font-size="${size}" fill="#fff">${asText(line)}</text>`,
    )
    .join('');

export function poster(scene: SceneName, title: string, kind: string) {
  const size = { width: 478, height: 728 };
  return picture(
    size,
    `${ground(size, scene, 300)}${written(kind.toUpperCase(), { x: 32, y: 56, size: 18, most: 40 })}${written(title, { x: 32, y: 108, size: 48, most: 13 })}`,
  );
}

/** Words on a darkened part of the scene, in its middle: narrow screens cut off the sides. */
export function banner(size: Size, scene: SceneName, words: string) {
  const found = lines(words, 24);
  // Each extra line moves the first up by half the spacing of 32, so the block stays centred; the
  // 9 lowers the baselines to fit the letters. At a height of 200, two lines stand at 93 and 125.
  const first = size.height / 2 + 9 - (found.length - 1) * 16;
  const texts = found.map(
    (line, at) =>
      `<text x="${size.width / 2}" y="${first + at * 32}" text-anchor="middle" ${FONT} font-size="26" fill="#fff">${asText(line)}</text>`,
  );
  return picture(size, `${ground(size, scene, 320)}${shade(size, 0.45)}${texts.join('')}`);
}

/** People before a scene: too far away to be recognised. */
export function people(scene: SceneName, count: number) {
  const size = { width: 535, height: 264 };
  // Leaves equal room at both edges: four people stand at 107, 214, 321 and 428, one at 267.5.
  // Shoulders are 124 wide, so four overlap like a group.
  const step = size.width / (count + 1);
  const somebody = (at: number) => {
    const x = step * (at + 1);
    return `<g fill="#1D1627"><circle cx="${x}" cy="${118 + (at % 2) * 14}" r="34"/><path d="M${x - 62} 264v-36a62 62 0 0 1 124 0v36z"/></g>`;
  };
  return picture(
    size,
    `${ground(size, scene, 260)}${shade(size, 0.15)}${Array.from({ length: count }, (_, at) => somebody(at)).join('')}`,
  );
}

/** A still of a video. */
export const still = (scene: SceneName, middle: number) => {
  const size = { width: 417, height: 137 };
  return picture(
    size,
    `${ground(size, scene, middle)}${shade(size, 0.25)}<circle cx="208" cy="68" r="26" fill="#fff" opacity=".9"/><path fill="#1D1627" d="M200 55l22 13-22 13z"/>`,
  );
};

/** How the makers of a project hope that its income will grow, year by year. */
export function growth({ title, year, plan }: { title: string; year: string; plan: number[] }) {
  // The largest share gets the full 200 and the others are measured by it: with 120 as the most,
  // 30 is 50 high. At least one share must be above zero.
  const most = Math.max(...plan);
  const bars = plan.map((share, at) => {
    const height = (share / most) * 200;
    // Laid out for five years: the fifth bar ends at 360, and a sixth would start at 384, just
    // where the base line stops.
    const x = 44 + at * 68;
    return `<rect x="${x}" y="${300 - height}" width="44" height="${height}" rx="4" fill="#8442A6" opacity="${0.55 + at * 0.1}"/>
<text x="${x + 22}" y="${290 - height}" text-anchor="middle" ${FONT} font-size="15" fill="#2F2839">${share}%</text>
<text x="${x + 22}" y="324" text-anchor="middle" font-family="Roboto,sans-serif" font-size="13" fill="#5A5366">${year} ${at + 1}</text>`;
  });
  return picture(
    { width: 408, height: 366 },
    `<rect width="408" height="366" rx="4" fill="#fff"/><text x="24" y="40" ${FONT} font-size="16" fill="#2F2839">${asText(title)}</text><path stroke="#DFDBE5" d="M24 300h360"/>${bars.join('')}`,
  );
}

export const coin = ({ width, height }: Size, letter: string) =>
  picture(
    { width, height },
    `<path fill="#F0E7F7" d="M0 0h${width}v${height}H0z"/><circle cx="${width / 2}" cy="${height / 2}" r="74" fill="#5B2C83"/><circle cx="${width / 2}" cy="${height / 2}" r="60" fill="none" stroke="#C9ADDF" stroke-width="3"/><text x="${width / 2}" y="${height / 2 + 24}" text-anchor="middle" ${FONT} font-size="68" fill="#fff">${letter}</text>`,
  );
