const channel = (color: string, at: number, percent: number) => {
  const value = Number.parseInt(color.slice(at, at + 2), 16);
  const shaded = Number.isNaN(value) ? 255 : Math.trunc((value * (100 + percent)) / 100);
  return Math.min(shaded, 255).toString(16).padStart(2, '0');
};

const shade = (color: string, percent: number) => `#${[1, 3, 5].map(at => channel(color, at, percent)).join('')}`;

/** For colours of six hexadecimal digits. */
export const lightenColor = (color: string, percent = 50) => shade(color, percent);
export const darkenColor = (color: string, percent = 50) => shade(color, -percent);

/** `share` of the second colour laid over the first; both with six digits. */
export const mixColors = (under: string, over: string, share: number) =>
  `#${[1, 3, 5]
    .map(at => {
      const [a, b] = [under, over].map(color => Number.parseInt(color.slice(at, at + 2), 16)) as [number, number];
      return Math.round(a + (b - a) * share)
        .toString(16)
        .padStart(2, '0');
    })
    .join('')}`;
