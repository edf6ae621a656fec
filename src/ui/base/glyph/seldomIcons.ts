import { MORE_ICONS } from './moreIcons';
import { SERVICE_ICONS } from './serviceIcons';

export const SELDOM_ICONS = { ...MORE_ICONS, ...SERVICE_ICONS };
