/*
 * Gives each sound name its bundled mp3, as the bundler's `require` returns it.
 */
import type { SoundName } from './records';

export const soundFiles: Record<SoundName, number | string | { uri: string }> = {
  ding: require('../../assets/sounds/ding.mp3'),
  exorcist: require('../../assets/sounds/exorcist.mp3'),
};
