import { EVERYDAY_ICONS } from './everydayIcons';
import { MORE_ICONS } from './moreIcons';
import { SERVICE_ICONS } from './serviceIcons';

/** All that the first screen does without. */
export const SELDOM_ICONS = { ...EVERYDAY_ICONS, ...MORE_ICONS, ...SERVICE_ICONS };
