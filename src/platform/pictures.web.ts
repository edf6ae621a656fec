import type { PictureService } from './records';

/** As many points across and down are enough to tell day from night. */
const POINTS = 32;
/** From 0, black, to 255. A passport on a dark table is at about 90. */
const DARK = 45;

function brightness(picture: HTMLImageElement) {
  const canvas = document.createElement('canvas');
  canvas.width = POINTS;
  canvas.height = POINTS;
  const drawing = canvas.getContext('2d');
  if (!drawing) return 255;
  drawing.drawImage(picture, 0, 0, POINTS, POINTS);
  const { data } = drawing.getImageData(0, 0, POINTS, POINTS);
  let sum = 0;
  // Red, green, blue and opacity of each point, weighed as the eye does.
  for (let at = 0; at < data.length; at += 4)
    sum += 0.299 * (data[at] ?? 0) + 0.587 * (data[at + 1] ?? 0) + 0.114 * (data[at + 2] ?? 0);
  return sum / (POINTS * POINTS);
}

export const { lookAtPicture }: PictureService = {
  async lookAtPicture({ address }) {
    const picture = new Image();
    picture.src = address;
    try {
      await picture.decode();
    } catch {
      return undefined;
    }
    return { width: picture.naturalWidth, height: picture.naturalHeight, isDark: brightness(picture) < DARK };
  },
};
