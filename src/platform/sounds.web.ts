/*
 * Plays a sound in the browser with a new `Audio` element for each call.
 */
import type { SoundService } from './records';
import { soundFiles } from './soundFiles';

export const { playSound }: SoundService = {
  playSound(name) {
    const file = soundFiles[name];
    return new Audio(typeof file === 'object' ? file.uri : String(file)).play();
  },
};
