import { isCutOff } from './cutOff';
import type { PictureService } from './records';

/** As many points across and down are enough to tell day from night. */
const POINTS = 32;
/** From 0, black, to 255. A passport on a dark table is at about 90. */
const DARK = 45;

/** How bright each point is, drawn so wide and high. */
function lightOf(picture: HTMLImageElement, width: number, height: number) {
  const light = new Float32Array(width * height);
  const canvas = document.createElement('canvas');
  canvas.width = width;
  canvas.height = height;
  const drawing = canvas.getContext('2d');
  if (!drawing) return light.fill(255);
  drawing.drawImage(picture, 0, 0, width, height);
  const { data } = drawing.getImageData(0, 0, width, height);
  // Red, green, blue and opacity of each point, weighed as the eye does.
  return light.map(
    (_, at) => 0.299 * (data[4 * at] ?? 0) + 0.587 * (data[4 * at + 1] ?? 0) + 0.114 * (data[4 * at + 2] ?? 0),
  );
}

const brightness = (picture: HTMLImageElement) =>
  lightOf(picture, POINTS, POINTS).reduce((sum, point) => sum + point, 0) / (POINTS * POINTS);

/** As wide a picture shows whether its letters have edges. */
const WIDTH = 800;
/** The share of its whole range by which a picture changes from one point to the next, where it changes most. */
const SOFT = 0.2;

function isBlurred(picture: HTMLImageElement) {
  const light = lightOf(picture, WIDTH, Math.round((WIDTH * picture.naturalHeight) / picture.naturalWidth));
  const steps = light.map((point, at) => (at % WIDTH ? Math.abs(point - (light[at - 1] ?? 0)) : 0)).sort();
  const sorted = light.slice().sort();
  // The outermost are single points that only the camera saw.
  const near = (points: Float32Array, share: number) => points[Math.floor(share * (points.length - 1))] ?? 0;
  return near(steps, 0.9998) < SOFT * (near(sorted, 0.99) - near(sorted, 0.01));
}

export const { lookAtPicture }: PictureService = {
  async lookAtPicture({ address, part, type = '' }) {
    const picture = new Image();
    picture.src = address;
    try {
      await picture.decode();
    } catch {
      return undefined;
    }
    return {
      width: picture.naturalWidth,
      height: picture.naturalHeight,
      isDark: brightness(picture) < DARK,
      isBlurred: isBlurred(picture),
      isCutOff: part && isCutOff(new Uint8Array(await part.arrayBuffer()), type),
    };
  },
};
