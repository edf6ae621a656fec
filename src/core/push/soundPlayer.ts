import type { SoundName } from '@/platform/records';
import { playSound } from '@/platform/sounds';

const isKnown = (name: string): name is SoundName => name === 'ding' || name === 'exorcist';

/** The sounds of notifications, by the names that push messages give: "ding.mp3" and "ding" are the same. */
export const soundPlayer = {
  async play(name = 'ding'): Promise<void> {
    const wanted = name.replace(/\.mp3$/, '');
    // A silent phone or a browser that was not touched yet refuses; the text is seen all the same.
    await playSound(isKnown(wanted) ? wanted : 'ding').catch(() => {});
  },
};
