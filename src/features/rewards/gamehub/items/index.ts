/*
 * Gives the navigation the list page together with the slice and the routine that its load action
 * depends on.
 */
import type { PageModule } from '@/navigation';
import { watchGamehubItems } from './routine';
import { gamehubItems } from './slice';

export { GamehubListView as default } from './GamehubListView';
export const features: PageModule['features'] = [{ slices: [gamehubItems], routines: { watchGamehubItems } }];
export const words: PageModule['words'] = ['rewards'];
