import { darkenColor, lightenColor } from '@/ui/base/shade';

/** Lighter for a share above 0, darker for one below it; 1 and -1 are the most. */
export const shadeColor = (color: string, share: number) =>
  share < 0 ? darkenColor(color, -100 * share) : lightenColor(color, 100 * share);

/** As eyes see it, from 0 to 1. */
const brightness = (color: string) =>
  [1, 3, 5]
    .map(at => (Number.parseInt(color.slice(at, at + 2), 16) / 255) ** 2.2)
    .reduce((sum, channel, at) => sum + channel * ([0.2126, 0.7152, 0.0722][at] as number), 0);

/** White or nearly black, whichever can be read better on this colour: coins come in all of them. */
export const textOn = (background: string) => (brightness(background) > 0.18 ? '#1D1627' : '#FFFFFF');
