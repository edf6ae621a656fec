import type { Shape } from '@/platform/drawingRecord';
import { FIRST_ICONS } from './firstIcons';
import { OWN_ICONS } from './ownIcons';
import { SELDOM_ICONS } from './seldomIcons';

/** Every icon by its name. */
export const iconList: Record<string, Shape[]> = { ...FIRST_ICONS, ...OWN_ICONS, ...SELDOM_ICONS };

/** The icon's drawing; null when there is none of this name. */
export const useDrawing = (name: string): Shape[] | null | undefined => iconList[name] ?? null;
