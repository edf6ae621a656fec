import { type Area, LONGEST_SIDE } from './pictureCameraRecord';

/** What is used here of the module that changes pictures. */
interface Manipulator {
  manipulate(address: string): Manipulation;
}
interface Manipulation {
  crop(area: { originX: number; originY: number; width: number; height: number }): Manipulation;
  resize(size: { width?: number; height?: number }): Manipulation;
  renderAsync(): Promise<{ saveAsync(options: { compress: number }): Promise<{ uri: string }> }>;
}

/** Cuts an area out of a picture, and gives the address of the new one. */
export async function cropPicture(address: string, { x, y, width, height }: Area): Promise<string> {
  // Most people never take one: the module waits for the first picture.
  const { ImageManipulator } = require('expo-image-manipulator') as { ImageManipulator: Manipulator };
  const cut = ImageManipulator.manipulate(address).crop({ originX: x, originY: y, width, height });
  if (Math.max(width, height) > LONGEST_SIDE)
    cut.resize(width > height ? { width: LONGEST_SIDE } : { height: LONGEST_SIDE });
  const picture = await (await cut.renderAsync()).saveAsync({ compress: 0.85 }); // as JPEG
  return picture.uri;
}
