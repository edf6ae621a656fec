import { Image } from 'react-native';
import type { PictureService } from './records';

/** Below this a camera sees little more than a candle shows. */
const NIGHT = -2;

export const { lookAtPicture }: PictureService = {
  async lookAtPicture({ address, light = 0 }) {
    try {
      return { ...(await Image.getSize(address)), isDark: light < NIGHT };
    } catch {
      return undefined;
    }
  },
};
