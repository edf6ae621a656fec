import { fetchWithProgress } from '@/platform/fetchWithProgress';

/** Who knows of the device's line, and of other domains, comes after the first screen, and connects itself here. */
export const line = {
  /**
   * A command goes out. Should no answer come, the returned function says whether it never left the device, and whether
   * the button that it was for has told so.
   */
  sends: () => (): 'unsent' | 'told' | undefined => undefined,
  reach: fetchWithProgress,
};
