import type { PageModule } from '@/navigation';

/**
 * The sale of an outside project's token, in place of the website's market while it lasts. It is held in Vietnam, so its
 * texts stand here in Vietnamese and in no table.
 */
export { LaunchPadContainer as default, LaunchPadContainer as LaunchPad } from './LaunchPadContainer';
export const words: PageModule['words'] = [];
