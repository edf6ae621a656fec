/*
 * Hands the router the preview page together with the slice and the routine that load its game.
 */
import type { PageModule } from '@/navigation';
import { watchGamehubItemPreview } from './routine';
import { gamehubItemPreview } from './slice';

export { GamehubItemPreview as default } from './GamehubItemPreview';
export const features: PageModule['features'] = [
  { slices: [gamehubItemPreview], routines: { watchGamehubItemPreview } },
];
export const words: PageModule['words'] = ['rewards'];
